/*
 * Shows four message lists on tabs and lets the user write or answer messages. The lists come from
 * the shared VCGestorKurioClient: each load asks it for one group, hands that to the tab's model
 * and checks whether a reply is possible. The signals of that object reload the lists they affect
 * while the dialog is open. Writing goes through Escribe(), which edits a message, checks a new
 * recipient, queues the message and, if so configured, exchanges messages with the server at once.
 */
#include "vcmaildlg.h"
#include "boxes/vcproyectocarpeta.h"
#include "protocol/mail/vcgestorkurioclient.h"
#include "protocol/mail/vckrtlmail.h"
#include "shell/vcwaitcursor.h"
#include "shell/vcgestorrecursos.h"
#include "vcmaileditdlg.h"
#include "vcmailmodel.h"
#include <QAction>
#include <QHeaderView>
#include <QMessageBox>
#include <QTabWidget>
#include <QTableView>
#include <QToolBar>
#include <QVBoxLayout>

VCMailDlg::VCMailDlg(QString const &szUrlServidor, QString const &szUsuario, QString const &szClaveConexion, QWidget *pParent)
    : QDialog(pParent), m_szUrlServidor(szUrlServidor), m_szUsuario(szUsuario), m_szClaveConexion(szClaveConexion), m_pTabs(new QTabWidget)
{
    setWindowTitle(tr("Mensajes y alertas"));
    setWindowIcon(GetGestorRecursos()->GetIcono(VCGestorRecursos::tm_mensajeria));
    setWindowFlags(windowFlags() & ~Qt::WindowContextHelpButtonHint);

    auto *pToolBar = new QToolBar;
    pToolBar->setToolButtonStyle(Qt::ToolButtonTextUnderIcon);
    QAction *pNuevo = pToolBar->addAction(GetGestorRecursos()->GetIcono(VCGestorRecursos::tm_nuevomensaje), tr("Nuevo mensaje"), this, &VCMailDlg::onNewKurio);
    pNuevo->setShortcut(QKeySequence::New);
    m_pActionResponder = pToolBar->addAction(GetGestorRecursos()->GetIcono(VCGestorRecursos::tm_respondermensaje), tr("Responder"), this, &VCMailDlg::onResponderKurio);
    pToolBar->addSeparator();
    pToolBar->addAction(GetGestorRecursos()->GetIcono(VCGestorRecursos::tg_salir), tr("Salir de mensajes"), this, &VCMailDlg::accept);

    // The tabs must be added in the order of EPestana, because the index of the current tab is
    // also used as an index into m_apTablas and m_apModels.
    CreaPestana(eRecibidos, tr("Recibidos"));
    CreaPestana(eLeidos, tr("Leídos"));
    CreaPestana(ePendientes, tr("Pendientes"));
    CreaPestana(eEnviados, tr("Enviados"));
    connect(m_pTabs, &QTabWidget::currentChanged, this, &VCMailDlg::CompruebaResponder);

    auto *pLayout = new QVBoxLayout(this);
    pLayout->setContentsMargins(0, 0, 0, 0);
    pLayout->setSpacing(0);
    pLayout->addWidget(pToolBar);
    pLayout->addWidget(m_pTabs);
    resize(sizeHint().width() * 5 / 2, sizeHint().height() * 3 / 2);

    // Needs all four tabs and m_pActionResponder, because each load ends in CompruebaResponder().
    CargaAllModels();
    m_apTablas[eRecibidos]->setFocus();
    VCGestorKurioClient *pGestor = GetGestorKurioClient();
    connect(pGestor, &VCGestorKurioClient::kurioSended, this, &VCMailDlg::onKurioSended);
    connect(pGestor, &VCGestorKurioClient::kurioReceived, this, &VCMailDlg::onKurioReceived);
    // The names fill the recipient list of VCMailEditDlg. They belong to the shared object, so a
    // dialog opened later doesn't load them again if the flag is set.
    if (!pGestor->m_bUsuariosCargados) {
        const VCWaitCursor espera;
        pGestor->RemotoAdminLoadUsersAndGroups(m_szUrlServidor, m_szClaveConexion);
    }
}

VCMailDlg::~VCMailDlg()
{
    // Passes the messages that the received tab holds. The models are children of the dialog and
    // are deleted only after this body, so the model can still be used here.
    GetGestorKurioClient()->SetKuriosLeidos(m_apModels[eRecibidos]->GetMails());
}

void VCMailDlg::CreaPestana(EPestana ePestana, QString const &szTitulo)
{
    constexpr unsigned short nCarpetaEntrada = 11, nCarpetaSalida = 12;
    auto *pTabla = new QTableView;
    // True for eRecibidos (0) and eLeidos (1), false for ePendientes (2) and eEnviados (3). The
    // same comparison chooses the icon below, so incoming tabs must stay first in the enum.
    auto *pModel = new VCMailModel(ePestana <= eLeidos, this);
    pTabla->setModel(pModel);
    pTabla->setSelectionBehavior(QAbstractItemView::SelectRows);
    pTabla->setSelectionMode(QAbstractItemView::SingleSelection);
    pTabla->setWordWrap(true);
    pTabla->setTabKeyNavigation(false);                  // nothing is edited here, so Tab moves to the next control
    pTabla->horizontalHeader()->setStretchLastSection(false);
    // Column 2 has the message text. It takes the spare width and wraps, and Carga() then fits the
    // row heights to it.
    pTabla->horizontalHeader()->setSectionResizeMode(2, QHeaderView::Stretch);
    pTabla->horizontalHeader()->setSectionResizeMode(3, QHeaderView::ResizeToContents);
    // Must come after setModel(), which gives the table a new selection model.
    connect(pTabla->selectionModel(), &QItemSelectionModel::currentRowChanged, this, &VCMailDlg::CompruebaResponder);
    connect(pTabla, &QTableView::activated, this, [this, pModel](QModelIndex const &index) {         // shows the whole text
        QMessageBox mensaje(QMessageBox::NoIcon, pModel->index(index.row(), 1).data().toString(),
                            pModel->index(index.row(), 2).data().toString(), QMessageBox::Ok, this);
        // Without this, QMessageBox guesses the format, and a text with tags would be shown as
        // rich text instead of as written.
        mensaje.setTextFormat(Qt::PlainText);
        mensaje.setTextInteractionFlags(Qt::TextSelectableByMouse);
        mensaje.exec();
    });
    QString szIcono;
    VCProyectoCarpeta::GetMimeSourceIcos(ePestana <= eLeidos ? nCarpetaEntrada : nCarpetaSalida, szIcono);
    m_apTablas[ePestana] = pTabla;
    m_apModels[ePestana] = pModel;
    m_pTabs->addTab(pTabla, QIcon(szIcono), szTitulo);
}

// --- the lists

void VCMailDlg::Carga(EPestana ePestana, QList<VCKrtlMail *> const &aKurios)
{
    m_apModels[ePestana]->setMails(aKurios);
    m_apTablas[ePestana]->resizeRowsToContents();
    // New data can remove the current row without a currentRowChanged signal, as a model reset
    // does, so the reply button is checked here as well.
    CompruebaResponder();
}

void VCMailDlg::CargaAllModels()
{
    CargaModelRecibidos();
    CargaModelLeidos();
    CargaModelPendientes();
    CargaModelEnviados();
}

void VCMailDlg::CargaModelRecibidos()
{
    QList<VCKrtlMail *> aKurios;
    GetGestorKurioClient()->GetKuriosRecibidos(aKurios);
    Carga(eRecibidos, aKurios);
}

void VCMailDlg::CargaModelLeidos()
{
    QList<VCKrtlMail *> aKurios;
    GetGestorKurioClient()->GetKuriosLeidos(aKurios);
    Carga(eLeidos, aKurios);
}

void VCMailDlg::CargaModelPendientes()
{
    QList<VCKrtlMail *> aKurios;
    GetGestorKurioClient()->GetKuriosEnviar(aKurios);
    Carga(ePendientes, aKurios);
}

void VCMailDlg::CargaModelEnviados()
{
    QList<VCKrtlMail *> aKurios;
    GetGestorKurioClient()->GetKuriosEnviados(aKurios);
    Carga(eEnviados, aKurios);
}

void VCMailDlg::onKurioSended()
{
    // A sent message leaves one list and enters the other, so both are loaded again.
    CargaModelPendientes();
    CargaModelEnviados();
}

void VCMailDlg::onKurioReceived()
{
    CargaModelRecibidos();
}

QTableView *VCMailDlg::GetCurrentTablaView() const
{
    // currentIndex() is -1 when there is no current tab. qMax() turns that into the first table.
    return m_apTablas[qMax(0, m_pTabs->currentIndex())];
}

// --- writing

void VCMailDlg::CompruebaResponder()
{
    // A reply needs an incoming message: tab 1 with a current row enables the button, while tab 2
    // disables it whatever its row.
    m_pActionResponder->setEnabled(m_pTabs->currentIndex() <= eLeidos && GetCurrentTablaView()->currentIndex().isValid());
}

void VCMailDlg::onNewKurio()
{
    Escribe(QString(), true);
}

void VCMailDlg::onResponderKurio()
{
    const int nPestana = m_pTabs->currentIndex();
    // On the outgoing tabs the name stays empty, and then nothing is opened.
    const QString szNombre = nPestana <= eLeidos ? m_apModels[qMax(0, nPestana)]->GetRemitente(GetCurrentTablaView()->currentIndex()) : QString();
    if (!szNombre.isEmpty())
        Escribe(szNombre, false);
}

// False: there is no such user, so the server would drop the message. Reads the names again first, as the user may be new.
bool VCMailDlg::ExisteDestinatario(QString const &szNombre)
{
    VCGestorKurioClient *pGestor = GetGestorKurioClient();
    // The server is asked only if the name isn't among those already loaded.
    if (!pGestor->m_usuarios.m_aPorNombre.contains(szNombre)) {
        const VCWaitCursor espera;
        pGestor->RemotoAdminLoadUsersAndGroups(m_szUrlServidor, m_szClaveConexion);
    }
    // With no names at all there is nothing to compare with, so the recipient is accepted rather
    // than blocking every new message.
    if (pGestor->m_usuarios.m_aPorNombre.isEmpty() || pGestor->m_usuarios.m_aPorNombre.contains(szNombre))
        return true;
    QMessageBox::warning(this, windowTitle(), tr("No hay ningún usuario \"%1\"").arg(szNombre));
    return false;
}

void VCMailDlg::Escribe(QString const &szDestinatario, bool bNuevo)
{
    // The editor writes into this object through its pointer. It lives outside the loop, so after
    // an unknown recipient the next editor opens with the text, subject and level already typed.
    VCKrtlMail kurio;
    kurio.m_remitente.m_szUsuario = m_szUsuario;
    kurio.m_destinatario.m_szUsuario = szDestinatario;
    kurio.m_remitente.m_szServidor = kurio.m_destinatario.m_szServidor = m_szUrlServidor;
    do {
        // Cancelling in any round ends the function before anything is queued. A reply passes
        // once, because its recipient comes from a received message and isn't checked.
        if (VCMailEditDlg(&kurio, false, bNuevo, this).exec() != QDialog::Accepted)
            return;
    } while (bNuevo && !ExisteDestinatario(kurio.m_destinatario.m_szUsuario));
    GetGestorKurioClient()->EnviarKurio(kurio);
    // Otherwise the message just stays queued here.
    if (VCGestorKurioClient::m_bSendInmediato) {
        const VCWaitCursor espera;
        RemotoAdminSendReceiveKurio(m_szUrlServidor, m_szClaveConexion);
    }
    // Shows the result in both cases. The list of sent messages is reloaded by onKurioSended().
    CargaModelPendientes();
}
