// Gives a TrueType font another family name: replaces its table of names.

const nameTable = names => {
  const texts = Object.entries(names).map(([id, text]) => [
    Number(id),
    Buffer.from(text, 'utf16le').swap16(),
  ]);
  const head = Buffer.alloc(6 + 12 * texts.length);
  head.writeUInt16BE(texts.length, 2);
  head.writeUInt16BE(head.length, 4);
  let offset = 0;
  texts.forEach(([id, text], index) => {
    // Windows, Unicode, American English
    [3, 1, 0x409, id, text.length, offset].forEach((value, field) =>
      head.writeUInt16BE(value, 6 + 12 * index + 2 * field),
    );
    offset += text.length;
  });
  return Buffer.concat([head, ...texts.map(([, text]) => text)]);
};

const padded = data => Buffer.concat([data, Buffer.alloc(-data.length & 3)]);

const checksum = data => {
  let sum = 0;
  for (let at = 0; at < data.length; at += 4) sum = (sum + data.readUInt32BE(at)) >>> 0;
  return sum;
};

export const renameFont = (font, family, copyright) => {
  const count = font.readUInt16BE(4);
  const tables = Array.from({length: count}, (_, index) => {
    const entry = font.subarray(12 + 16 * index, 28 + 16 * index);
    const tag = entry.toString('latin1', 0, 4);
    const start = entry.readUInt32BE(8);
    return {tag, data: Buffer.from(font.subarray(start, start + entry.readUInt32BE(12)))};
  });
  const licence = 'SIL Open Font License, Version 1.1';
  const names = {
    0: copyright,
    1: family,
    2: 'Regular',
    3: family,
    4: family,
    5: 'Version 1.0',
    6: family,
    13: licence,
  };
  tables.find(({tag}) => tag === 'name').data = nameTable(names);
  const head = tables.find(({tag}) => tag === 'head').data;
  head.writeUInt32BE(0, 8);

  const directory = Buffer.from(font.subarray(0, 12 + 16 * count));
  let offset = directory.length;
  tables.forEach(({tag, data}, index) => {
    const entry = directory.subarray(12 + 16 * index);
    entry.write(tag, 0, 'latin1');
    entry.writeUInt32BE(checksum(padded(data)), 4);
    entry.writeUInt32BE(offset, 8);
    entry.writeUInt32BE(data.length, 12);
    offset += padded(data).length;
  });
  const whole = () => Buffer.concat([directory, ...tables.map(({data}) => padded(data))]);
  head.writeUInt32BE((0xb1b0afba - checksum(whole())) >>> 0, 8);
  return whole();
};
