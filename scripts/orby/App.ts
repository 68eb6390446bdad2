// The programme's files ask for the distribution as they load: it comes first.
import './distribution';
import './start';
