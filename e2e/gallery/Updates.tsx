/*
 * Asks for a card session on mounting, then opens the update modal if an update is known by then.
 * Independently of that, a button swaps itself for the update container drawn as a page, and
 * ignoring the update there brings the button back.
 */
import {useEffect, useRef, useState} from 'react';
import {View} from 'react-native';
import {CustomButton} from '../../src/components/basics/CustomButton';
import {UpdateContainer} from '../../src/components/update/UpdateContainer';
import {UpdateModal} from '../../src/components/update/UpdateModal';
import {AppConfiguration} from '../../src/core/AppConfiguration';
import {getContainerHeight} from '../../src/core/safeArea';
import {getUpdateInfo} from '../../src/domain/update/knownUpdate';

/** Opens the prompt when the bank tells of an update with the new session. */
export const Updates = () => {
  const prompt = useRef<UpdateModal>(null);
  const [fillsPage, setFillsPage] = useState(false);
  useEffect(() => {
    const start = async () => {
      // The wait has to come before the update is read. The effect runs on mounting alone, so a
      // look taken too early would leave the prompt shut.
      await AppConfiguration.getCardSession();
      const update = getUpdateInfo();
      if (update) void prompt.current?.showUpdateModal(update);
    };
    void start();
  }, []);
  return (
    <>
      <UpdateModal ref={prompt} />
      {fillsPage ? (
        <View style={{height: getContainerHeight()}}>
          <UpdateContainer isModal={false} onIgnore={() => setFillsPage(false)} />
        </View>
      ) : (
        <CustomButton title="Page" onPress={() => setFillsPage(true)} />
      )}
    </>
  );
};
