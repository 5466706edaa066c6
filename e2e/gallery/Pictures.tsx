/*
 * Offers five images to the image picker and shows what its callback hands over, with the picture
 * cut to 22 characters and the other arguments after it.
 */
import {useState} from 'react';
import {CustomText} from '../../src/components/basics/CustomText';
import {ImagePicker} from '../../src/components/pickers/ImagePicker';

/** A blue PNG. */
const file =
  'iVBORw0KGgoAAAANSUhEUgAAAAQAAAAECAIAAAAmkwkpAAAAEElEQVR4nGNQrDgBRwzEcQAzghYRc4J2oAAAAABJRU5ErkJggg==';
/**
 * The entries share one file, so they can be told apart only by id and default colour.
 */
const images = ['sea', 'sky', 'lake', 'river', 'rain'].map(imageId => ({
  imageId,
  file,
  defaultColor: `colour of ${imageId}`,
}));

export const Pictures = () => {
  const [chosen, setChosen] = useState('');
  return (
    <>
      <ImagePicker
        imageList={images}
        onSelectImage={(picture, ...others) => setChosen([picture.slice(0, 22), ...others].join(' '))}
      />
      <CustomText role="status">{chosen}</CustomText>
    </>
  );
};
