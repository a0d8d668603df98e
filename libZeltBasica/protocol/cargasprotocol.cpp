/*
 * Gives the socket its send and receive functions for users, mails and tasks. An object travels as
 * one binary image, and a list of mails as a count followed by each mail, sent with the functions
 * that the macro defines here.
 */
#include "protocol/cargaskrtl.h"
#include "protocol/mail/vckrtlmail.h"
#include "protocol/tasks/vtarea.h"
#include "protocol/tasks/vtareadinamica.h"
#include "protocol/tasks/vtarearealizada.h"
#include "protocol/users/vcusuariosdir.h"
#include "protocol/users/vuser.h"

// Functions that send and receive the classes of this folder.
ZELT_CARGA_KRTL(VUser)
ZELT_CARGA_KRTL(VCUsuariosDir)
ZELT_CARGA_KRTL(VCKrtlMail)
ZELT_CARGA_KRTL(VTarea)
ZELT_CARGA_KRTL(VTareaDinamica)
ZELT_CARGA_KRTL(VTareaRealizada)

void VCKrtlBlockingSocket::AddToEnvio(QList<VCKrtlMail *> const &mails) { EnviaPunteros(*this, mails); }
int VCKrtlBlockingSocket::ReadResponse(QList<VCKrtlMail *> &mails) { return RecibePunteros(*this, mails); }
