import {StyleSheet, View} from 'react-native';
import {FreeEdges} from './FreeEdges';
import {Hosted} from './Hosted';
import {Layer} from './Layer';
import type {Base} from './state';
import {TabBar} from './TabBar';

/** The screens of all tabs are there from the start; the bar below them chooses the one in sight. */
export const Tabs = ({tabs, selected, look, isMoving}: Base & {kind: 'tabs'; isMoving: boolean}) => (
  <>
    <View style={styles.fill}>
      <FreeEdges bottom>
        {tabs.map(({tab, scene}) => (
          <Layer key={tab} reach={tab === selected ? 'open' : 'hidden'}>
            <Hosted scene={scene} still />
          </Layer>
        ))}
      </FreeEdges>
    </View>
    <TabBar tabs={tabs} selected={selected} look={look} isMoving={isMoving} />
  </>
);

const styles = StyleSheet.create({fill: {flex: 1}});
