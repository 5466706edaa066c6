import {withPodfileProperties, type ConfigPlugin} from 'expo/config-plugins';

/** The push library can only be built among dynamic frameworks. */
const withIosProject: ConfigPlugin = config =>
  withPodfileProperties(config, project => {
    project.modResults['ios.useFrameworks'] = 'dynamic';
    return project;
  });

export default withIosProject;
