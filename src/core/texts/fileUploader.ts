/** The file picker, its rows and its errors. */
export const fileUploader = {
  actionSheetBtns: { camera: 'Take a photo', library: 'Photo Library', files: 'Choose File', cancel: 'Cancel' },
  buttonText: 'Upload Documents',
  uploaded: 'Uploaded',
  uploadedFile: (name: string) => `Uploaded ${name}`,
  uploading: 'Uploading',
  cancelUpload: 'Cancel upload of',
  preview: 'Preview',
  clickToEnter: 'Click to enter further information',
  messages: { documentRejected: 'Document Rejected' },
  deleteConfirmationDialog: {
    title: 'Are you sure?',
    text: 'Are you sure you want to delete this document?',
    primaryButton: 'Delete',
    secondaryButton: 'Cancel',
  },
  errors: {
    aLotFilesStart: 'It is forbidden to add more than ',
    aLotFilesEnd: ' files.',
    fileDuplicate: 'That file(s) was duplicated - ',
    fileTooBig: 'This file is too big:',
    filesTooBig: 'This files are too big:',
    fileEmpty: "An empty file can't be uploaded:",
    wrongType: "This type of file can't be uploaded:",
    cameraNotGranted: 'Camera permission was not granted',
    somethingWentWrong: 'Something went wrong during file upload. Please, try again later.',
  },
  permissions: {
    camera: {
      title: 'Dovrel Camera Permission',
      message: 'Dovrel would like to use your camera to upload photo of documents',
      buttonNeutral: 'Ask Me Later',
      buttonNegative: 'Cancel',
      buttonPositive: 'OK',
    },
  },
};
