export interface FormPart {
  /** The name of the form's field. */
  name: string;
  filename: string;
  type: string;
  /** The text of the file. */
  data: string;
}

const quoted = (text: string): string => text.replace(/["\r\n]/g, character => encodeURIComponent(character));

/** The body of a form that carries files, and the type that goes with it. */
export const toMultipart = (parts: readonly FormPart[]): {contentType: string; body: string} => {
  const isTaken = (boundary: string) => parts.some(({data}) => data.includes(boundary));
  let boundary = 'form-part';
  while (isTaken(boundary)) boundary += `-${Math.random().toString(36).slice(2)}`;

  const texts = parts.map(({name, filename, type, data}) =>
    [
      `--${boundary}`,
      `Content-Disposition: form-data; name="${quoted(name)}"; filename="${quoted(filename)}"`,
      `Content-Type: ${type}`,
      '',
      data,
    ].join('\r\n'),
  );
  return {
    contentType: `multipart/form-data; boundary=${boundary}`,
    body: [...texts, `--${boundary}--`, ''].join('\r\n'),
  };
};
