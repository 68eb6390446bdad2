import Text from 'react-native-web/dist/exports/Text/index.js';

import { enlarge } from './enlarge.js';

export default enlarge(Text);
