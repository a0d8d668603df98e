#include "protocol/cargaskrtl.h"
#include "protocol/vckrtlmail.h"
#include "protocol/vcusuariosdir.h"
#include "protocol/vtarea.h"
#include "protocol/vtareadinamica.h"
#include "protocol/vtarearealizada.h"
#include "protocol/vuser.h"

// How the classes of this folder travel.
ZELT_CARGA_KRTL(VUser)
ZELT_CARGA_KRTL(VCUsuariosDir)
ZELT_CARGA_KRTL(VCKrtlMail)
ZELT_CARGA_KRTL(VTarea)
ZELT_CARGA_KRTL(VTareaDinamica)
ZELT_CARGA_KRTL(VTareaRealizada)

void VCKrtlBlockingSocket::AddToEnvio(QList<VCKrtlMail *> const &mails) { EnviaPunteros(*this, mails); }
int VCKrtlBlockingSocket::ReadResponse(QList<VCKrtlMail *> &mails) { return RecibePunteros(*this, mails); }
