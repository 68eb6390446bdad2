/*
 * Fills the shared settings, themes, remote configuration and feature toggles with defaults when
 * the feature is created, then serves them as files. The routes read those same objects at each
 * request, so a value that another feature sets later still reaches the app. Defaults never
 * replace a value that is already there.
 */
import { names } from '../../data/brands.ts';
import { designTokens } from '../../data/designTokens.ts';
import { type Feature, ok } from '../../routes.ts';

/**
 * Remote configuration goes out as text throughout: a string stays as it is, true becomes 'true',
 * and an object becomes its JSON.
 */
const texts = (values: Record<string, unknown>) =>
  Object.fromEntries(
    Object.entries(values).map(([key, value]) => [key, typeof value === 'string' ? value : JSON.stringify(value)]),
  );

/** Adds values, but keeps those that another feature has already set. */
const add = (target: Record<string, unknown>, values: Record<string, unknown>) =>
  void Object.assign(target, { ...values, ...target });

/** The files and switches that the app asks for at every start. */
export const shell: Feature = ({ brand, settings, themes, information, remoteConfig, featureToggles }) => {
  const { programme } = names[brand];
  // "{origin}" has no dollar sign, so it stays in the address as literal text. The name must match
  // a page under '/documentos' in the web pages.
  const document = (name: string) => ({ url: `{origin}/web/documentos/${name}` });
  // The merge goes one level deep. If a feature has already set 'regulation', its whole object
  // stays and none of the documents below are added to it.
  add(settings, {
    isAppUnderMaintenance: false,
    'version:android': '0.9.0',
    'version:ios': '0.9.0',
    faq_url: '{origin}/web/faq',
    canUseCRMInfo: true,
    serasa_motivo_status_validation: true,
    validate_cellphone_edit: true,
    regulation: {
      terms_of_use: document('termos-de-uso'),
      program_detail: document('regulamento'),
      privacy_policy: document('privacidade'),
      scan_go: document('scan-go'),
      virtual_menu: document('cardapio-virtual'),
    },
    get_ninjas: { link: '{origin}/web/simplifica' },
    telvo_delivery: {
      display_as_delivery_option: true,
      ecom_delivery_card_body: 'Receba em até 1 hora',
      link: 'telvodelivery://',
      playstore_id: 'com.example.telvo',
      appstore_id: '0000000000',
      appstore_name: 'telvo-delivery',
    },
    deleteUserData: {
      informative: [
        `<h1>Antes de cancelar o ${programme}</h1>`,
        '<p>Ao cancelar sua participação, você perde:</p>',
        '<li>os descontos que já ativou;</li>',
        '<li>os prêmios e o saldo da sua carteira.</li>',
        '<br></br>',
        '<p>O cancelamento é concluído em até <b>30 dias</b> e não pode ser desfeito.</p>',
      ],
      alert: ['<p>Quer só receber menos mensagens? <a>Altere seus dados</a> e desmarque os avisos.</p>'],
    },
  });
  // Merged on its own because of that one level: inside the call above, an existing 'features'
  // object would have kept these switches out. It has to exist before this line runs.
  add(settings.features, {
    identificationReview: { isActive: true },
    deleteUserData: { isActive: true },
    memberGetMember: { isActive: true },
    trackOrder: { isActive: false },
  });
  themes.push({
    start_date: '2020-01-01',
    end_date: '2020-01-31',
    event: 'Aniversário',
    style: { home: { headerBackgroundColor: '#FF9D00', ribbonText: 'Aniversário' } },
  });
  // The values keep their real types here, so other features can read or change them; they become
  // text when the route answers.
  add(remoteConfig, {
    designTokens: designTokens[brand],
    sentryStart: true,
    sentryConfigs: { enabledLogs: true, enabledExceptions: true, enabledBreadcrumbs: true, sampleRate: 1 },
    loginLinksActive: { buyOnline: true, blog: true, findStore: true, chat: true },
    isOMSActive: true,
    smartlookActive: true,
    pushAirshipActive: true,
    inappReviewActive: true,
    inappReviewConfigs: { numberOfSections: 10, daysAfterLastReview: 90 },
    messageCenterAirshipActive: false,
  });
  add(featureToggles, { CHATBOT_LOGIN: true, CHATBOT_HOME: true, CHATBOT_CONTACT_US: true });

  return {
    'GET /api/static/:file': ({ params }) => {
      // The name carries a brand, as in 'settings_ru_production.json', but either brand gets the
      // settings of the one this sandbox runs for.
      if (/^settings_(ru|ke)_\w+\.json$/.test(params.file!)) return ok(settings);
      if (/^themes_(ru|ke)_\w+\.json$/.test(params.file!)) return ok({ themes });
      return { status: 404, body: { message: 'no such file' } };
    },
    'GET /api/information/:file': ({ params }) => {
      const file = information[params.file!.replace(/\.json$/, '')];
      // Just a missing entry is a 404; an empty list or null counts as a file and is sent.
      return file === undefined ? { status: 404, body: { message: 'no such file' } } : ok(file);
    },
    'GET /api/remote-config/:brand': () => ok(texts(remoteConfig)),
    'GET /api/ecommerce/:brand/featureToggle': () => ok(featureToggles),
  };
};
