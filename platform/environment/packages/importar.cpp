// Imports solutions that another server shares, and attached files.
#include "boxes/registry/vcmapestibador.h"
#include "boxes/vcmapcajadatos.h"
#include "catalogue/integration/ficheroadjunto.h"
#include "frame/mensajes.h"
#include "frame/vcsolucionabierta.h"
#include "frame/vcventanaentorno.h"
#include "latin1.h"
#include "project/objetosproyecto.h"
#include "protocol/cargaskrtl.h"
#include "services/sessions/vcengancheclient.h"
#include "services/sessions/vcgestorenganchesclient.h"
#include "services/sessions/vcsitio.h"
#include "shell/login/vcdlgserverconnect.h"
#include "shell/vcwaitcursor.h"
#include <QComboBox>
#include <QDialogButtonBox>
#include <QFileDialog>
#include <QFormLayout>
#include <QLabel>
#include <QMessageBox>
#include <QProgressBar>
#include <QPushButton>
#include <optional>

namespace {

// Login with a session of its own, which ends with the dialog. If the user already had a
// session with that server, it is restored.
struct DlgConectarParaImportar : VCDlgServerConnect
{
    using VCDlgServerConnect::VCDlgServerConnect;
    // An empty m_szEnganche means that no session was opened, so there is nothing to end.
    // Otherwise the import session is disconnected first, and then the saved copy is written over
    // the manager's entry, if there was a session before and the entry still exists.
    ~DlgConectarParaImportar() override
    {
        if (m_szEnganche.isEmpty())
            return;
        GetGestorEnganchesClient()->RemotoDevDesconectar(m_szServidor, m_szEnganche, true);
        if (VCEngancheClient *pEnganche = GetGestorEnganchesClient()->GetEnganche(m_szServidor); pEnganche && m_anterior)
            *pEnganche = *m_anterior;
    }
    int doConectar() override
    {
        // Copied before connecting, because the login may change the manager's entry for this
        // server. It is a value and not a pointer for the same reason, and each attempt takes it
        // again, as the server may be another one.
        VCEngancheClient const *pAnterior = GetGestorEnganchesClient()->GetEnganche(m_szServidor);
        m_anterior = pAnterior ? std::optional(*pAnterior) : std::nullopt;
        return GetGestorEnganchesClient()->RemotoDevConectarForImport(m_szServidor, m_szUsuario, m_szPassword, m_szEnganche, m_aSitios,
                                                                      m_pProgressBar);
    }

    std::optional<VCEngancheClient> m_anterior;
};

// Dialog to choose the solution and its destination. Also shows the progress of the transfer.
class DlgImportar : public QDialog
{
public:
    DlgImportar(VCSolucionAbierta &solucion, QString const &szOrigen, QList<VCSitio *> const &sitios, QWidget *pParent);
    void accept() override;

    VCSitio *m_pSitio = nullptr;                         // owned by the registry

private:
    bool PreparaSitio();
    bool ConfirmaPerdidas(QString const &szCarpeta);
    bool PreguntaSobrantes(QString const &szCarpeta);

    VCSolucionAbierta &m_solucion;
    const QString m_szOrigen;
    QComboBox *m_pSoluciones = new QComboBox;
    QComboBox *m_pDestinos = new QComboBox;
    QLabel *m_pTitulo = new QLabel;
    QLabel *m_pFichero = new QLabel;
    QProgressBar *m_pBarra = new QProgressBar;
    QList<QPair<QString, QString>> m_aSobrantes;         // identifiers and names of old projects to be deleted
    bool m_bNuevo = false;                               // True: the solution was created for this import
    bool m_bRenuncia = false;
};

DlgImportar::DlgImportar(VCSolucionAbierta &solucion, QString const &szOrigen, QList<VCSitio *> const &sitios, QWidget *pParent)
    : QDialog(pParent), m_solucion(solucion), m_szOrigen(szOrigen)
{
    setWindowTitle(Drafton::tr("Importar de %1").arg(szOrigen));
    for (VCSitio const *pSitio : sitios)
        m_pSoluciones->addItem(pSitio->m_szNombre);
    // The current server is offered only if it isn't the origin, or a solution could be imported
    // onto itself. Its name is stored as the item's data. The local entry has no data, and
    // PreparaSitio reads that empty value as this computer.
    if (!solucion.GetServidor().isEmpty() && solucion.GetServidor() != szOrigen)
        m_pDestinos->addItem(solucion.GetServidor(), solucion.GetServidor());
    m_pDestinos->addItem(Drafton::tr("Este equipo"));
    auto *pBotones = new QDialogButtonBox(QDialogButtonBox::Cancel);
    QPushButton *pImportar = pBotones->addButton(Drafton::tr("&Importar"), QDialogButtonBox::AcceptRole);
    // accept() is virtual, so this runs DlgImportar::accept and not the plain one of QDialog.
    connect(pBotones, &QDialogButtonBox::accepted, this, &QDialog::accept);
    connect(pBotones, &QDialogButtonBox::rejected, this, &QDialog::reject);
    // The transfer runs inside accept() and holds up the event loop. Each change of the bar lets
    // the window repaint, but user input stays excluded, so the buttons can't be pressed halfway.
    connect(m_pBarra, &QProgressBar::valueChanged, this, [] { QCoreApplication::processEvents(QEventLoop::ExcludeUserInputEvents); });
    m_pFichero->setTextFormat(Qt::PlainText);
    auto *pLayout = new QFormLayout(this);
    pLayout->addRow(Drafton::tr("&Solución:"), m_pSoluciones);
    pLayout->addRow(Drafton::tr("&Destino:"), m_pDestinos);
    for (QWidget *pWidget : std::initializer_list<QWidget *> {m_pTitulo, m_pFichero, m_pBarra, pBotones})
        pLayout->addRow(pWidget);
    pImportar->setDefault(true);             // only now, when the button is in the dialog
    setMinimumWidth(460);
}

// Finds or creates the destination. An existing solution is replaced only if it was imported from the same server.
bool DlgImportar::PreparaSitio()
{
    VCMapEstibador *pEstibador = GetEstibador();
    m_solucion.RenuevaSitios();
    const QString szNombre = m_pSoluciones->currentText(), szDestino = m_pDestinos->currentData().toString();
    m_pSitio = szDestino.isEmpty() ? pEstibador->GetSitioLocal(szNombre) : pEstibador->GetSitioRemoto(szDestino, szNombre);
    // Set again at each attempt. If the import fails, accept() uses it to forget a solution that
    // was created for nothing.
    m_bNuevo = !m_pSitio;
    if (m_bNuevo && szDestino.isEmpty() && VCSolucionAbierta::ExisteLocal(szNombre)) {
        Avisa(Drafton::tr("Ya existe la solución %1").arg(szNombre));
        return false;
    }
    if (m_bNuevo) {
        m_pSitio = szDestino.isEmpty() ? pEstibador->NewSitioLocal(szNombre, true, m_szOrigen)
                                       : pEstibador->NewSitioRemoto(szDestino, szNombre, true, m_szOrigen);
        if (!m_pSitio && szDestino.isEmpty())            // for a server the reason was already shown
            Avisa(VCSolucionAbierta::tr("No se puede crear la carpeta de la solución %1").arg(szNombre));
        return m_pSitio;
    }
    // A solution with the same name but another origin is not touched. If X came from server B,
    // importing X from A stops here; if it came from A, the user is asked below.
    if (m_pSitio->m_szServidorImportado != m_szOrigen) {
        Avisa(Drafton::tr("Ya existe la solución %1").arg(szNombre));
        return false;
    }
    // Evaluated from left to right: a No closes nothing, and the open solution is closed only if
    // boxes of the destination are loaded. If it stays open, the import is given up.
    return QMessageBox::question(this, QString(), Drafton::tr("%1 ya se había importado. ¿Desea sustituir sus proyectos?").arg(szNombre))
        == QMessageBox::Yes && (!pEstibador->HayCajasSitio(m_pSitio) || m_solucion.Cierra());
}

// Asks if stored records would lose data. szCarpeta contains the new boxes; the solution still has the old ones.
bool DlgImportar::ConfirmaPerdidas(QString const &szCarpeta)
{
    if (m_pSitio->EsLocal())                             // local solutions have no records
        return true;
    // leidas owns the boxes and cajas points to them. The vector may move its unique_ptrs as it
    // grows, but the boxes stay where they are, so the pointers remain valid until the method
    // ends.
    std::vector<std::unique_ptr<VCMapCajaDatos>> leidas;
    QList<VCMapCaja const *> cajas;
    for (QFileInfo const &info : QDir(szCarpeta).entryInfoList({QStringLiteral("*.kcd")}, QDir::Files)) {
        QFile fichero(info.filePath());
        if (fichero.open(QIODevice::ReadOnly) && LeeImagenKrtl(fichero.readAll(), *leidas.emplace_back(std::make_unique<VCMapCajaDatos>())))
            cajas.append(leidas.back().get());
    }
    const QString szPerdidas = VCSolucionAbierta::GetPerdidas(m_pSitio, cajas);
    return szPerdidas.isEmpty()
        || QMessageBox::warning(this, m_pSitio->m_szNombre, szPerdidas, QMessageBox::Ok | QMessageBox::Cancel, QMessageBox::Cancel) == QMessageBox::Ok;
}

// Asks whether to delete projects that weren't imported again: the other server no longer
// has them, or they were created here.
bool DlgImportar::PreguntaSobrantes(QString const &szCarpeta)
{
    m_aSobrantes.clear();
    QList<VCMapCaja *> cabeceras;
    QStringList aszNombres;
    GetEstibador()->LoadDirSitio(m_pSitio, cabeceras);
    for (VCMapCaja const *pCabecera : qAsConst(cabeceras)) {
        // A received project lies in the folder under its identifier. If the destination has P1
        // and P2 and the folder only has P1, then P2 is left over.
        if (!QFile::exists(szCarpeta + pCabecera->m_szID)) {
            // The texts are copied because the headers are deleted before the question is asked.
            m_aSobrantes.append({pCabecera->m_szID, pCabecera->m_szNombre});
            aszNombres.append(pCabecera->m_szNombre);
        }
    }
    qDeleteAll(cabeceras);
    if (m_aSobrantes.isEmpty())
        return true;
    const auto eRespuesta = QMessageBox::question(this, m_pSitio->m_szNombre,
        Drafton::tr("%1 no tiene estos proyectos de la solución: %2.\n\n¿Eliminarlos también en el destino? No se puede deshacer.")
            .arg(m_szOrigen, aszNombres.join(QLatin1String(", "))),
        QMessageBox::Yes | QMessageBox::No | QMessageBox::Cancel, QMessageBox::No);
    // Yes keeps the list for accept() to delete. No empties it and the import goes on. Cancel
    // empties it too, but the import stops.
    if (eRespuesta != QMessageBox::Yes)
        m_aSobrantes.clear();
    return eRespuesta != QMessageBox::Cancel;
}

void DlgImportar::accept()
{
    QString szMotivo;
    // Returning without QDialog::accept() leaves the dialog open, so the user can choose another
    // solution or destination.
    if (!PreparaSitio())
        return;
    // Locks are dealt with before the transfer, so that nothing is received in vain. Local
    // solutions skip this step.
    if (!m_pSitio->EsLocal() && !VCSolucionAbierta::LiberaBloqueos(m_pSitio, {}, this, szMotivo))
        return Avisa(szMotivo);
    m_pTitulo->setText(Drafton::tr("Recibiendo %1").arg(m_pSoluciones->currentText()));
    // ImportarSolucion calls this with the folder of received boxes. Losses come first: if the
    // user refuses them, the question about leftover projects isn't asked. m_bRenuncia records
    // that the user stopped the import, so that it isn't reported as an error.
    const auto pregunta = [this](QString const &szCarpeta) {
        m_bRenuncia = !ConfirmaPerdidas(szCarpeta) || !PreguntaSobrantes(szCarpeta);
        return !m_bRenuncia;
    };
    m_bRenuncia = false;
    if (GetEstibador()->ImportarSolucion(m_pSitio, m_pTitulo, m_pFichero, m_pBarra, pregunta)) {
        GetEstibador()->SaveSitios();
        // Leftover projects are deleted only after the import has succeeded, so a failed one
        // deletes none of them.
        for (auto const &[szID, szNombre] : qAsConst(m_aSobrantes))
            VCSolucionAbierta::EliminaGuardada(m_pSitio, szID, szNombre);
        return QDialog::accept();
    }
    if (m_bNuevo)
        VCSolucionAbierta::OlvidaSiVacia(m_pSitio);
    m_pTitulo->clear();
    if (!m_bRenuncia)
        Avisa(Drafton::tr("No se ha podido importar %1").arg(m_pSoluciones->currentText()));
}

VCSitio *EligeEImporta(VCVentanaEntorno &v)
{
    // Lives until this function returns, so its session lasts through the whole import and the
    // destructor ends it afterwards. The next dialog also takes its list of solutions from here.
    DlgConectarParaImportar login(QCoreApplication::applicationName(), QString(), QString(), &v);
    if (login.exec() != QDialog::Accepted)
        return nullptr;
    if (login.m_aSitios.isEmpty()) {
        Avisa(Drafton::tr("%1 no comparte ninguna solución que usted pueda exportar").arg(login.GetServer()));
        return nullptr;
    }
    DlgImportar dialogo(v.GetSolucion(), login.GetServer(), login.m_aSitios, &v);
    return dialogo.exec() == QDialog::Accepted ? dialogo.m_pSitio : nullptr;
}

void ImportaSolucion(VCVentanaEntorno &v)
{
    // The import may close the open solution and then fail, and in that case this one is opened
    // again. If a solution is still open at the end, the imported one doesn't take its place.
    VCSitio *pAntes = v.GetSolucion().GetSitio();
    VCSitio *pSitio = EligeEImporta(v);
    if (VCSitio *pAbrir = pSitio ? pSitio : pAntes; pAbrir && !v.GetSolucion().GetSitio())
        v.GetSolucion().Abre(pAbrir);
    if (pSitio)
        v.Informa(Drafton::tr("%1 se ha importado").arg(pSitio->m_szNombre));
}

// Looks for the file itself, as the project that refers to it may not be saved yet.
bool EstaAdjunto(VCSitio const *pSitio, QString const &szNombre)
{
    const VCWaitCursor espera;
    QByteArray baContenido;
    QString szCarpeta;
    pSitio->GetPathLocal(szCarpeta);
    // On a server the file is looked for by loading it whole, and the content is thrown away. That
    // can take a while, hence the wait cursor.
    return pSitio->EsLocal() ? QFile::exists(szCarpeta + szNombre) : GetEstibador()->LoadFicheroAdjunto(pSitio, szNombre, baContenido);
}

// Copies a file to the solution at once. If the box has no object for this file yet, creates one.
void AdjuntaFichero(VCVentanaEntorno &v)
{
    VCMapCaja *pCaja = v.GetCajaActual();
    QFile fichero(QFileDialog::getOpenFileName(&v, Drafton::tr("Adjuntar a %1").arg(pCaja->m_szNombre)));
    const QString szNombre = QFileInfo(fichero).fileName();
    if (szNombre.isEmpty())
        return;
    if (!CabeEnLatin1(szNombre))                         // it could neither be read again nor packed
        return Avisa(Drafton::tr("No se puede adjuntar %1: su nombre solo puede tener letras latinas.").arg(szNombre));
    // These endings are treated as those of boxes. An attached file is stored under its own name,
    // so one called V1.kcd could take the place of a box. It is refused without asking whether to
    // replace anything.
    const bool bComoCaja = szNombre.endsWith(QLatin1String(".kcd")) || szNombre.endsWith(QLatin1String(".kca"));
    if (!bComoCaja && EstaAdjunto(pCaja->m_pSitio, szNombre)
        && QMessageBox::question(&v, Drafton::tr("Adjuntar a %1").arg(pCaja->m_szNombre),
                                 Drafton::tr("Ya existe %1. ¿Reemplazarlo?").arg(szNombre)) != QMessageBox::Yes)
        return;
    if (bComoCaja || !fichero.open(QIODevice::ReadOnly) || !GetEstibador()->AdjuntarFichero(pCaja->m_pSitio, szNombre, fichero))
        return Avisa(Drafton::tr("No se ha podido adjuntar %1").arg(szNombre));
    v.Informa(Drafton::tr("%1 se ha adjuntado").arg(szNombre));
    QList<VCMapObjeto const *> adjuntos;
    pCaja->GetObjetos(EMITipoMapObjeto::FicheroAdjunto, adjuntos);
    // Compares file names. Replacing a file that an object of the box already refers to needs no
    // second object.
    if (std::any_of(adjuntos.cbegin(), adjuntos.cend(), [&](auto const *p) { return GetFileNameFicheroAdjunto(p) == szNombre; }))
        return;
    // Comes after the file has been stored, so a failed transfer doesn't leave an object without
    // its file.
    CreaYAbre(v, [&](VCMapCaja *) {
        VCMapObjeto *pAdjunto = pCaja->NewObjeto(EMITipoMapObjeto::FicheroAdjunto);
        pAdjunto->SetNombre(szNombre);
        SetFileNameFicheroAdjunto(pAdjunto, szNombre);
        return pAdjunto;
    });
}

void AddImportar(VCVentanaEntorno &v)
{
    using C = VCComando;
    v.AddComando({C::eSolucion, 330, Drafton::tr("I&mportar solución compartida..."), "ts_importarscript", {}, C::eSiempre,
                  [&v] { ImportaSolucion(v); }});
    v.AddComando({C::eProyecto, 800, Drafton::tr("Ad&juntar fichero..."), "mo_ficheroadjunto", {}, C::eCajaEditable, [&v] { AdjuntaFichero(v); }});
}

const VCExtension extensionImportar(510, AddImportar);
}
