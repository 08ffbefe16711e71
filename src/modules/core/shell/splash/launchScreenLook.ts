/** Kept equal to the native launch screen, which the app's configuration describes. */
export const LAUNCH_SCREEN = {
  backgroundColor: '#1A2732',
  logo: require('../../../../../assets/bootsplash/logo.png'),
  logoWidth: 200,
  logoHeight: 65,
};
