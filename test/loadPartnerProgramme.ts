import '@/partner-sdk/entry/OrbyEntry';
import '@/partner-sdk/home/HomePage';

// Imported by tests that open the programme from the app: on a busy machine its code loads longer than a test waits.
