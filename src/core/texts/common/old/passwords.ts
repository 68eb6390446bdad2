import type { Texts } from '../../Texts';

export const passwordsOldTexts = {
  'base-capture-screen:photo-failed': 'Não foi possível salvar a foto. Tente novamente.',
  'base-capture-screen:shutter-label': 'Toque para tirar foto',
  'document-back-capture-screen:camera-label': 'Enquadre o VERSO do documento (lado sem foto) no retângulo abaixo',
  'document-front-capture-screen:camera-label': 'Enquadre a FRENTE do documento (lado com foto) no retângulo abaixo',
  'forgot-password-identification-review:accessibility:info-button': 'Ver zure informações sobre documentos válidos',
  'forgot-password-identification-review:accessibility:take-picture': 'Tirar foto',
  'forgot-password-identification-review:accessibility:toggle-camera': 'Alternar entre camera frontal e traseira',
  'identification-review:back-warning-screen:button-text': 'TIRAR FOTO',
  'identification-review:back-warning-screen:info-text': 'Agora vamos tirar uma foto do VERSO do seu documento.',
  'identification-review:back-warning-screen:info-title-text': 'Tudo certo, {{userFirstName}}!',
  'identification-review:front-warning-screen:button-text': 'TIRAR FOTO',
  'identification-review:front-warning-screen:info-title-text': 'Muito bem, {{userFirstName}}!',
  'identification-review:front-warning-screen:reminder-text':
    'Vamos começar com a FRENTE do seu documento, onde fica a FOTO. Siga o exemplo abaixo:',
  'identification-review:preview-back-screen:accessibility-text': 'Prévia da foto tirada do verso do documento',
  'identification-review:preview-front-screen:accessibility-text': 'Prévia da foto tirada da frente do documento',
  'identification-review:preview-screen-title': 'Verificar Foto',
  'identification-review:preview-screen:footer-button-text': 'CONTINUAR',
  'identification-review:preview-screen:selfie:text':
    'A foto ficou nítida? É possível ler as informações? Caso contrário, tire uma nova foto.',
  'identification-review:preview-screen:take-another-picture': 'TIRAR OUTRA FOTO',
  'identification-review:preview-screen:text':
    'É possível ler as informações do documento na foto que tirou? Caso a imagem não esteja nítida, faça um novo registro.',
  'identification-review:selfie-warning-screen:button-text': 'TIRAR FOTO',
  'identification-review:selfie-warning-screen:info-text':
    'Agora precisamos de uma foto sua segurando o documento de identificação.',
  'identification-review:selfie-warning-screen:info-title-text': 'Tudo certo, {{userFirstName}}!',
  'identification-review:selfie-warning-screen:warning-text-list-first': '• Use o mesmo documento que você fotografou;',
  'identification-review:selfie-warning-screen:warning-text-list-fourth':
    '• Evite o uso de óculos escuros, chapéu ou boné.',
  'identification-review:selfie-warning-screen:warning-text-list-second':
    '• Tire uma foto sua (e não uma foto de outra foto);',
  'identification-review:selfie-warning-screen:warning-text-list-third':
    '• Coloque o documento ao lado do seu rosto, sem cobri-lo;',
  'identification-review:selfie-warning-screen:warning-title': 'Atenção!',
  'identification-review:warning-back-screen:icon-accessibility-text':
    'Imagem de uma mão segurando o verso do documento de identificação',
  'identification-review:warning-front-screen:icon-accessibility-text':
    'Imagem de uma mão segurando a frente do documento de identificação',
  'identification-review:warning-screen:screen-title': 'Envio de documento',
  'identification-review:warning-selfie-screen:icon-accessibility-text':
    'Imagem de uma pessoa segurando o documento de identificação',
  'identification-tutorial-step:bottom-text':
    'Tenha em mãos o seu RG, CNH ou RNE original. Retire o documento do plástico para melhorar a visualização.',
  'identification-tutorial-step:upper-text':
    'Para recuperar sua senha, prescisamos que envie fotos de um documento válido para verificar sua identidade.',
  'reset-password-photo-review:component-section:screen-details': 'Confirmo que a foto está nítida e legível.',
  'reset-password-photo-review:component-section:take-new-photo': 'Tirar nova foto',
  'reset-password-photo-review:conclusion-modal-confirm-button': 'ENTENDI',
  'reset-password-photo-review:conclusion-modal-description':
    'Ótimo! Recebemos sua solicitação com sucesso. Entraremos em contato em até 1 hora por e-mail ou SMS!',
  'reset-password-photo-review:conclusion-modal-title': 'Solicitação concluída',
  'reset-password-photo-review:label-permission-camera-cancel': 'NÃO PERMITIR',
  'reset-password-photo-review:label-permission-camera-confirm': 'PERMITIR',
  'reset-password-photo-review:label-permission-camera-title': 'Permitir uso da câmera',
  'reset-password-photo-review:modal-info-cnh': '• CNH: ',
  'reset-password-photo-review:modal-info-cnh-description':
    'Carteira Nacional de Habilitação expedida pelo DETRAN dos Estados ou do Distrito Federal, modelo atual com foto dentro da data de validade;',
  'reset-password-photo-review:modal-info-first-label':
    'Documento oficial expedido no Brasil, são aceitos como documentos válidos, desde que, apresentados no ORIGINAL e estejam em condições de identificar o portador.',
  'reset-password-photo-review:modal-info-modal-title': 'Informações',
  'reset-password-photo-review:modal-info-rg': '• RG: ',
  'reset-password-photo-review:modal-info-rg-description':
    'Cédula de identidade expedida por Secretaria de Estado de Segurança Pública, expedido há menos de 10 anos;',
  'reset-password-photo-review:modal-info-rne': '• RNE: ',
  'reset-password-photo-review:modal-info-rne-description':
    'Identidade expedida pelo Ministério da Justiça para estrangeiros, com foto e dentro da data de validade.',
  'reset-password-photo-review:modal-info-subtitle': 'Documentos aceitos:',
  'reset-password-photo-review:modal-info-title': 'O que é um documento com foto válido?',
  'reset-password-photo-review:preview-all-screen:back-document-section': '2. Foto do verso do seu documento',
  'reset-password-photo-review:preview-all-screen:front-document-section': '1. Foto da frente do seu documento',
  'reset-password-photo-review:preview-all-screen:header-title': 'Confirmação das Fotos',
  'reset-password-photo-review:preview-all-screen:screen-confirm': 'CONFIRMAR',
  'reset-password-photo-review:preview-all-screen:selfie-document-section': '3. Foto sua segurando o documento',
  'reset-password-photo-review:preview-all-screen:subtitle':
    'Verifique se as fotos estão nítidas e legíveis. Caso precise alterá-las, basta clicar no botão ao lado da imagem correspondente.',
  'reset-password-photo-review:preview-all-screen:title': 'Confirme suas fotos',
  'selfie-with-document-screen:camera-label':
    'Segure o documento ao lado do rosto, com a FRENTE (lado com foto) virado para a câmera.',
} satisfies Texts;
