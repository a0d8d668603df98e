/*
 * Asks for passwords and locks boxes for editing, then saves, rereads and releases them. A save
 * first makes the views write pending input and adapts links to changed keys, which may lock
 * further boxes. GuardaCajas() then widens the set of boxes, sorts it, asks every question and
 * only then writes. What a save would cost the stored records is judged against m_tablasGuardadas,
 * which holds the tables of server boxes as they were when locked and unmodified. Functions that
 * look for changes must emit antesDeGuardar first, or input still pending in a view would be
 * missed.
 */
#include "vcsolucionabierta.h"
#include "boxes/historiatablas.h"
#include "boxes/registry/cajasdeotros.h"
#include "boxes/registry/vcmapestibador.h"
#include "boxes/vcmapcajadatos.h"
#include "browse/filebank/vcfoundinfilesmodel.h"
#include "catalogue/dictionary/campo.h"
#include "mensajes.h"
#include "model/vcgestormensajes.h"
#include "services/sessions/vcengancheclient.h"
#include "services/sessions/vcgestorenganchesclient.h"
#include "services/sessions/vcsitio.h"
#include "shell/vcwaitcursor.h"
#include <QInputDialog>
#include <QMessageBox>
#include <QRegularExpression>
#include <QScopedValueRollback>

// A null box counts as not accessible.
bool VCSolucionAbierta::EsAccesible(VCMapCaja const *pCaja)
{
    return pCaja && pCaja->EsAccesible();
}

// Repeats the question until the password is right or the user cancels. The box must not be null;
// Bloquea() tests that before calling. A box that is already accessible returns true without a
// dialog.
bool VCSolucionAbierta::PideAcceso(VCMapCaja *pCaja)
{
    const QString szPregunta = tr("El proyecto %1 está protegido.\nContraseña:").arg(pCaja->m_szNombre);
    // szAviso is empty on the first pass and is set only after a failed attempt, so the user sees
    // the complaint from the second dialog on.
    for (QString szAviso; !EsAccesible(pCaja); szAviso = tr("La contraseña no es correcta.") + QLatin1String("\n\n")) {
        bool bAceptado = false;
        const QString szPassword = QInputDialog::getText(m_pVentana, pCaja->m_szNombre, szAviso + szPregunta, QLineEdit::Password,
                                                         QString(), &bAceptado);
        if (!bAceptado)
            return false;
        pCaja->SetIntroPassword(szPassword);
        emit cajasCambiadas();
    }
    return true;
}

// The text is only as fresh as the last RefrescarDrafton(), so Bloquea() and Escribe() call that
// before they show it.
QString VCSolucionAbierta::GetMotivoSoloLectura(VCMapCaja const *pCaja)
{
    const QString szUsuario = pCaja->GetUsuarioBloqueo();
    // Without a known lock holder there is nobody to name, so the refusal is put down to the
    // server.
    return szUsuario.isEmpty() ? tr("El servidor no ha permitido desproteger el proyecto %1.").arg(pCaja->m_szNombre)
                               : tr("%1 tiene desprotegido el proyecto %2.").arg(szUsuario, pCaja->m_szNombre);
}

// Compares the lock's user name with the login on the box's server, so it is false without a
// session there. The name alone can't tell this program from another one: that works because
// Bloquea() and Escribe() clear the name for boxes locked here.
bool VCSolucionAbierta::EsBloqueoPropio(VCMapCaja const *pCaja)
{
    const QString szUsuario = pCaja->GetUsuarioBloqueo();
    VCEngancheClient const *pEnganche = szUsuario.isEmpty() ? nullptr : GetGestorEnganchesClient()->GetEnganche(pCaja->m_pSitio->m_szServidor);
    return pEnganche && pEnganche->m_szUsuario == szUsuario;
}

// Users can lock a box here that they have locked in another program, as is necessary after a crash. If that program is
// still running, it can't save any more. True: there is no such lock, or the user agrees.
bool VCSolucionAbierta::ConfirmaRelevo(VCMapCaja const *pCaja, bool bInsistir)
{
    // Other programs may have locked or released the box since the last look, so the lock
    // information is refreshed before it is judged.
    if (GetEstibador()->RefrescarDrafton(const_cast<VCSitio *>(pCaja->m_pSitio)))
        emit cajasCambiadas();
    if (!EsBloqueoPropio(pCaja))
        return true;
    // Calls that the user didn't ask for directly, such as those from AjustaEnlaces(), don't
    // repeat a question that was already answered with no.
    if (!bInsistir && m_aszSinRelevo.contains(pCaja->m_szID))
        return false;
    const QString szPregunta = tr("El proyecto %1 sigue desprotegido desde otra sesión suya. ¿Quiere seguir con él aquí?\n\n"
                                  "Si ese programa está aún abierto, no podrá guardar lo que tenga pendiente.").arg(pCaja->m_szNombre);
    // Removing the identifier before asking keeps it in the list at most once, and a yes also
    // withdraws an earlier refusal.
    m_aszSinRelevo.removeAll(pCaja->m_szID);
    if (QMessageBox::question(m_pVentana, pCaja->m_szNombre, szPregunta) == QMessageBox::Yes)
        return true;
    m_aszSinRelevo.append(pCaja->m_szID);
    return false;
}

// Goes from the cheapest test to the most intrusive: password, lock already held here, own lock in
// another program, normal request, and finally taking over an abandoned lock. Each refusal on the
// way returns false.
bool VCSolucionAbierta::Bloquea(VCMapCaja *pCaja, bool bAvisar)
{
    if (!pCaja || !PideAcceso(pCaja))
        return false;
    if (pCaja->m_bBloqueada)
        return true;
    if (!ConfirmaRelevo(pCaja, bAvisar))
        return false;
    bool bReleida = false;
    bool bBloqueada = GetEstibador()->BloquearCaja(pCaja, false, bReleida);
    // An abandoned lock is taken over only in calls with bAvisar true, since that needs another
    // question. The second request passes true to override the lock, and only after the user has
    // agreed.
    if (!bBloqueada && bAvisar && EstaBloqueoAbandonado(pCaja)) {
        if (!ConfirmaAbandonado(pCaja, m_pVentana))
            return false;
        bBloqueada = GetEstibador()->BloquearCaja(pCaja, true, bReleida);
    }
    if (bBloqueada) {
        // A name left here would make EsBloqueoPropio() take our own lock for one held by another
        // program.
        pCaja->SetUsuarioBloqueo(QString());
        if (PideAcceso(pCaja)) {                         // the version just read may have a password
            ReleeLoGuardadoPorOtros();
            // Adapts the links to the keys as they are after the reread. AjustaEnlaces() relies on
            // this: for a box that it has to lock, it doesn't repeat the step.
            if (auto *pDatos = dynamic_cast<VCMapCajaDatos *>(pCaja))
                pDatos->ArreglaInfoTablas(true);
            return true;
        }
        // The user hasn't given the password of the version just read, so the lock is returned
        // instead of being kept on a box that can't be opened.
        GetEstibador()->DesbloquearCaja(pCaja);
        return false;
    }
    // The request may have failed because somebody has just locked the box. Refreshing first lets
    // the message name that user.
    GetEstibador()->RefrescarDrafton(const_cast<VCSitio *>(pCaja->m_pSitio));
    emit cajasCambiadas();
    if (bAvisar)
        Avisa(GetMotivoSoloLectura(pCaja));
    return false;
}

// True if all fields of all tables pass IsOKInfoCampoPuntero. Tables without a list of fields, and
// boxes without tables, also give true.
static bool SiguenASusClaves(VCMapCaja const *pCaja)
{
    QList<VCMapObjeto const *> tablas;
    pCaja->GetObjetos(EMITipoMapObjeto::Tabla, tablas);
    return std::all_of(tablas.begin(), tablas.end(), [](VCMapObjeto const *pTabla) {
        VCMapCaja::Subcaja const *pCampos = pTabla->GetSubcaja(EMITipoMapObjeto::Campo);
        return !pCampos || std::all_of(pCampos->begin(), pCampos->end(), IsOKInfoCampoPuntero);
    });
}

// Links are stored like the keys that they refer to. If keys have changed, adapts the links in other
// data boxes, so that they are saved together.
void VCSolucionAbierta::AjustaEnlaces()
{
    const QList<VCMapCaja *> cajas = GetCajas();
    for (VCMapCaja *pCaja : cajas) {
        auto *pDatos = dynamic_cast<VCMapCajaDatos *>(pCaja);
        // A box is affected if it inherits, directly or through others, from a box with unsaved
        // changes. If B inherits from A and only A is modified, B is checked; a box that inherits
        // from no modified box is skipped.
        const bool bAfectada = pDatos && EsAccesible(pDatos) && std::any_of(cajas.begin(), cajas.end(), [pCaja](VCMapCaja const *pOtra) {
            return pOtra->IsModified() && pCaja->HeredasDeLaCaja_Recursivo(pOtra->m_szID);
        });
        // Boxes whose links already fit are left alone, so they aren't locked or modified without
        // need.
        if (!bAfectada || SiguenASusClaves(pDatos))
            continue;
        // A failure here only shows a message: the save goes on, and the links are adapted when
        // the box is next locked.
        if (pDatos->m_bBloqueada)
            pDatos->ArreglaInfoTablas(true);
        else if (!Bloquea(pDatos, false))
            Avisa(tr("Hay enlaces del proyecto %1 que no siguen aún a las claves de sus maestros. Lo harán cuando se desproteja.\n\n%2")
                      .arg(pDatos->m_szNombre, GetMotivoSoloLectura(pDatos)));
    }
}

// Notes the tables only while the box has no unsaved changes, so that the note describes what is
// stored. As long as changes remain, the older note stays, and a later save is still compared with
// it. Local solutions are left out.
void VCSolucionAbierta::AnotaTablas(VCMapCaja const *pCaja)
{
    if (pCaja->m_bBloqueada && !pCaja->IsModified() && pCaja->m_pSitio && !pCaja->m_pSitio->EsLocal())
        m_tablasGuardadas[pCaja->m_szID] = VCTablasGuardadas(pCaja);
}

// Builds one paragraph for each kind of loss; the list is empty if nothing would be lost.
QStringList VCSolucionAbierta::GetPerdidas(VCTablasGuardadas const &guardadas, VCMapCaja const *pCaja)
{
    QStringList aszAvisos;
    // Adds nothing if no identifier is affected. Long lists are cut: 25 identifiers show the first
    // 20 and then an ellipsis, while exactly 20 are shown without one.
    const auto avisa = [&aszAvisos](QString const &szAviso, QStringList const &aszIds) {
        constexpr int nVisibles = 20;
        if (!aszIds.isEmpty())
            aszAvisos.append(szAviso.arg(aszIds.mid(0, nVisibles).join(", ") + (aszIds.size() > nVisibles ? ", …" : "")));
    };
    avisa(tr("Tablas que dejan atrás sus registros: %1.\nEl servidor los conserva, pero solo los verá de nuevo quien deshaga el borrado "
             "o vuelva a una copia anterior del proyecto."), guardadas.GetTablasQueFaltan());
    avisa(tr("Campos que pierden sus valores: %1."), guardadas.GetCamposPerdidos());
    avisa(tr("Campos en los que no cabe todo lo que cabía: %1.\nSi algún registro tiene un valor que no quepa, los clientes seguirán con "
             "la versión anterior del proyecto."), guardadas.GetCamposEstrechos());
    avisa(tr("Campos que ya no guardan nada: %1.\nSi algún registro tiene ahí un valor, los clientes seguirán con la versión anterior. "
             "Para prescindir de esos valores, elimine el campo, guarde y créelo de nuevo."), guardadas.GetCamposSinBytes());
    avisa(tr("Tablas que se quedan sin código: %1.\nSus registros se encuentran por el campo y el índice ID. Sin ellos se verán vacíos "
             "todos los enlaces a estas tablas."), guardadas.GetTablasSinCodigo(pCaja));
    avisa(tr("Ítems que ya no existen: %1.\nLos registros que los tienen conservan su código, pero se verán vacíos."),
          guardadas.GetItemsQueFaltan(pCaja));
    return aszAvisos;
}

// An unmodified box is accepted without a question. For a box that was never noted, value() gives
// a default-constructed object and adds no entry to the hash.
bool VCSolucionAbierta::ConfirmaDatosPerdidos(VCMapCaja const *pCaja)
{
    QStringList aszAvisos = pCaja->IsModified() ? GetPerdidas(m_tablasGuardadas.value(pCaja->m_szID), pCaja) : QStringList();
    if (aszAvisos.isEmpty())
        return true;
    aszAvisos.prepend(tr("Guardar el proyecto %1 afecta a los datos que haya en el servidor.").arg(pCaja->m_szNombre));
    // Cancel is the default button, so pressing Enter in haste doesn't accept the loss.
    return QMessageBox::warning(m_pVentana, pCaja->m_szNombre, aszAvisos.join(QLatin1String("\n\n")),
                                QMessageBox::Ok | QMessageBox::Cancel, QMessageBox::Cancel) == QMessageBox::Ok;
}

// True: the box may be saved. Local solutions have no locks, so asks if another program
// has saved the box since it was read.
static bool ConfirmaSustituir(VCMapCaja const *pCaja, QWidget *pParent)
{
    if (!pCaja->m_pSitio->EsLocal())
        return true;
    // Reads the boxes of the solution again into temporary objects, which belong to this function
    // and are deleted below, to compare their time of saving with the one known here. Any
    // difference counts, earlier or later. A box that isn't found there raises no question.
    QList<VCMapCaja *> guardadas;
    GetEstibador()->LoadDirSitio(const_cast<VCSitio *>(pCaja->m_pSitio), guardadas);
    const bool bDeOtro = std::any_of(guardadas.begin(), guardadas.end(), [pCaja](VCMapCaja const *pGuardada) {
        return pGuardada->m_szID == pCaja->m_szID && pGuardada->m_dtGuardada != pCaja->m_dtGuardada;
    });
    qDeleteAll(guardadas);
    const QString szPregunta = VCSolucionAbierta::tr("Otro programa ha guardado el proyecto %1 después de que se leyera aquí.\n\n"
                                                     "Si lo guarda ahora, se perderá lo que se hizo allí.").arg(pCaja->m_szNombre);
    return !bDeOtro || QMessageBox::warning(pParent, pCaja->m_szNombre, szPregunta, QMessageBox::Save | QMessageBox::Cancel,
                                            QMessageBox::Cancel) == QMessageBox::Save;
}

// Sorts inherited boxes first, so that no box is saved before the tables that it refers to.
static QList<VCMapCaja *> HeredadasPrimero(QList<VCMapCaja *> const &cajas)
{
    // Counts how many boxes of the list this one inherits from. If C inherits from B and B from A,
    // the counts are A 0, B 1 and C 2, which gives the order A, B, C.
    const auto heredadas = [&cajas](VCMapCaja const *pCaja) {
        return std::count_if(cajas.begin(), cajas.end(), [pCaja](auto *pOtra) { return pCaja->HeredasDeLaCaja_Recursivo(pOtra->m_szID); });
    };
    QList<VCMapCaja *> orden = cajas;
    // The counts are taken from the untouched list, not from the one being rearranged. The stable
    // sort keeps boxes with equal counts in their given order.
    std::stable_sort(orden.begin(), orden.end(), [&heredadas](auto *pA, auto *pB) { return heredadas(pA) < heredadas(pB); });
    return orden;
}

// The signal must come first: input that a view still holds may change a key, and AjustaEnlaces()
// only looks at boxes that are already marked as modified.
void VCSolucionAbierta::PreparaGuardar()
{
    emit antesDeGuardar();
    AjustaEnlaces();
}

// Doesn't test whether the box is modified, so the request reaches GuardaCajas() even without
// changes. bLiberar applies to this box alone, not to others that are saved with it.
bool VCSolucionAbierta::Guarda(VCMapCaja *pCaja, bool bLiberar)
{
    PreparaGuardar();
    return GuardaCajas({pCaja}, bLiberar);
}

// Works on its own copy of the list, so the caller's list stays complete.
static QList<VCMapCaja *> GetModificadas(QList<VCMapCaja *> cajas)
{
    cajas.erase(std::remove_if(cajas.begin(), cajas.end(), [](VCMapCaja const *pCaja) { return !pCaja->IsModified(); }), cajas.end());
    return cajas;
}

bool VCSolucionAbierta::GuardaTodas()
{
    PreparaGuardar();
    // Must follow PreparaGuardar(), which can modify and lock further boxes.
    QList<VCMapCaja *> cajas = GetModificadas(GetCajas());
    // Puts the locked boxes first; the iterator marks the first one that isn't locked. With A
    // locked, B not and C locked, A and C are saved first and B afterwards. The tail must be
    // copied before erase() invalidates the iterator.
    const auto perdidas = std::stable_partition(cajas.begin(), cajas.end(), [](VCMapCaja const *pCaja) { return pCaja->m_bBloqueada; });
    const QList<VCMapCaja *> ajenas(perdidas, cajas.end());              // not locked here: tried last, as they may fail
    cajas.erase(perdidas, cajas.end());
    // The second group is tried only if the first was saved. An empty group asks nothing and
    // counts as saved.
    return GuardaCajas(cajas) && GuardaCajas(ajenas);
}

// All questions for all boxes come before the first write, so cancelling any of them leaves the
// stored boxes as they were. If a write fails, those written before it stay saved.
bool VCSolucionAbierta::GuardaCajas(QList<VCMapCaja *> cajas, bool bLiberar)
{
    // Remembers what the caller asked for, because bLiberar must not release boxes that are added
    // below.
    const QList<VCMapCaja *> pedidas = cajas;
    // Inseparable boxes are added first, so that the search for followers also takes them into
    // account.
    if (!AddInseparables(cajas) || !OfreceSeguidoras(cajas))
        return false;
    cajas = HeredadasPrimero(cajas);
    for (VCMapCaja *pCaja : qAsConst(cajas))
        DaOrigenes(*pCaja);                              // only now: new tables may be renamed before they are saved
    return std::all_of(cajas.begin(), cajas.end(), [this](VCMapCaja const *pCaja) {
               return ConfirmaSustituir(pCaja, m_pVentana) && ConfirmaDatosPerdidos(pCaja);
           })
        && std::all_of(cajas.begin(), cajas.end(), [&](VCMapCaja *pCaja) { return Escribe(pCaja, bLiberar && pedidas.contains(pCaja)); });
}

// Adds boxes between which tables were moved. If only one of them were saved, the records would
// belong to no table. False: the user cancelled.
bool VCSolucionAbierta::AddInseparables(QList<VCMapCaja *> &cajas)
{
    const auto comparten = [this](VCMapCaja const *pCaja, VCMapCaja const *pOtra) {
        return m_tablasGuardadas.value(pCaja->m_szID).GetCajasDeMovidas().contains(pOtra->m_szID);
    };
    QStringList aszNombres;
    // Uses an index because the list grows inside the loop, and added boxes are examined in turn.
    // If tables were moved between A and B and between B and C, saving A adds B and then C.
    for (int i = 0; i < cajas.size(); i++) {
        for (VCMapCaja *pOtra : GetModificadas(GetCajas())) {
            // Tests both directions, as the move may be noted for either of the two boxes.
            if (!cajas.contains(pOtra) && (comparten(cajas.at(i), pOtra) || comparten(pOtra, cajas.at(i)))) {
                cajas.append(pOtra);
                aszNombres.append(pOtra->m_szNombre);
            }
        }
    }
    // The list is already extended when the question is asked, so after false the caller must not
    // go on with it.
    return aszNombres.isEmpty()
        || QMessageBox::question(m_pVentana, cajas.first()->m_szNombre,
                                 tr("Se han movido tablas entre %1 y %2. Sus registros solo van con ellas si se guardan a la vez.\n\n"
                                    "¿Guardarlos juntos?").arg(cajas.first()->m_szNombre, aszNombres.join(", ")),
                                 QMessageBox::Yes | QMessageBox::Cancel, QMessageBox::Yes) == QMessageBox::Yes;
}

// Tables moved to or from another box count like renamed ones.
static bool TieneRenombrados(VCTablasGuardadas const &guardadas)
{
    return !(guardadas.GetIdsAnteriores() + guardadas.GetCajasDeMovidas()).isEmpty();
}

// Offers to save further boxes. A new identifier has also changed the boxes that refer to it: without them the
// clients' forms would look for the old one. If keys have become longer, the server accepts the boxes only together
// with the adapted links. False: the user cancelled.
bool VCSolucionAbierta::OfreceSeguidoras(QList<VCMapCaja *> &cajas)
{
    // Collected apart from the given list, which changes only if the user says yes.
    QList<VCMapCaja *> otras;
    QStringList aszNombres;
    for (VCMapCaja *pOtra : GetModificadas(GetCajas())) {
        // Lengthened links are noted in the box that contains them, but changed identifiers in the
        // box that it inherits. That is why one test looks at pOtra and the other at pCaja.
        const bool bConEnlaces = !m_tablasGuardadas.value(pOtra->m_szID).GetEnlacesAlargados().isEmpty();
        const bool bSigue = !cajas.contains(pOtra) && std::any_of(cajas.begin(), cajas.end(), [&](VCMapCaja const *pCaja) {
            return pOtra->HeredasDeLaCaja_Recursivo(pCaja->m_szID)
                && (bConEnlaces || TieneRenombrados(m_tablasGuardadas.value(pCaja->m_szID)));
        });
        if (bSigue) {
            otras.append(pOtra);
            aszNombres.append(pOtra->m_szNombre);
        }
    }
    if (otras.isEmpty())
        return true;
    const auto eRespuesta = QMessageBox::question(m_pVentana, cajas.first()->m_szNombre,
        tr("Han cambiado identificadores o claves que también usan otros proyectos sin guardar: %1.\n\nLos clientes no tendrán los "
           "cambios completos hasta que se guarden todos. ¿Guardarlos también?").arg(aszNombres.join(", ")),
        QMessageBox::Yes | QMessageBox::No | QMessageBox::Cancel, QMessageBox::Yes);
    if (eRespuesta == QMessageBox::Yes)
        cajas += otras;
    // No also returns true: the requested boxes are then saved without the others. Only Cancel
    // stops the save.
    return eRespuesta != QMessageBox::Cancel;
}

// Warns of scripts that contain an old identifier. Formulas are updated automatically, scripts
// aren't. They read a missing field as empty.
void VCSolucionAbierta::AvisaDeScripts(VCMapCaja const *pCaja)
{
    for (QString const &szAntes : m_tablasGuardadas.value(pCaja->m_szID).GetIdsAnteriores()) {
        // Without the Unicode option, \b wouldn't treat Ñ as part of a word.
        const QRegularExpression palabra("\\b" + szAntes + "\\b", QRegularExpression::UseUnicodePropertiesOption); // "A" isn't in "AÑO"
        QStringList aszScripts;
        for (VCMapCaja const *pOtra : GetCajas()) {
            VCFoundInFilesModel hallados;
            hallados.SetCaja(pOtra);
            // Looks in the box itself and in those that inherit from it. This search only finds
            // files that contain the text anywhere; the expression below then keeps those where it
            // is a whole word.
            if ((pOtra == pCaja || pOtra->HeredasDeLaCaja_Recursivo(pCaja->m_szID))
                && hallados.BuscarEnContenidoFiles(szAntes, Qt::CaseSensitive, false)) {
                for (int n = 0; n < hallados.rowCount(); n++) {
                    const QModelIndex hallado = hallados.index(n, 0);
                    if (QString::fromUtf8(hallados.GetContenido(hallados.getFoundInFile(hallado))).contains(palabra))
                        aszScripts.append(hallado.data().toString());
                }
            }
        }
        // Goes to the message output and not to a dialog, so it doesn't hold up the save.
        if (!aszScripts.isEmpty())
            GetGestorMensajes()->Send(VCGestorMensajes::Salida1,
                tr("Compruebe los scripts que nombran %1, pues no siguen a un cambio de identificador:\n%2")
                    .arg(szAntes, aszScripts.join(QLatin1Char('\n'))), VCGestorMensajes::Aviso, 0);
    }
}

bool VCSolucionAbierta::Escribe(VCMapCaja *pCaja, bool bLiberar)
{
    // Must run before AnotaTablas(), which may replace the note that still knows the old
    // identifiers.
    AvisaDeScripts(pCaja);
    pCaja->RefreshNombreAndVersionCajasHeredadas();
    bool bGuardada = false;
    {
        // The block ends the wait cursor before any message is shown.
        const VCWaitCursor espera;
        bGuardada = GetEstibador()->SaveCaja(pCaja, bLiberar);
    }
    AnotaTablas(pCaja);
    const bool bLocal = pCaja->m_pSitio->EsLocal();
    if (bGuardada && bLocal) {
        GetEstibador()->ActualizaBuildHistorialSitio(const_cast<VCSitio *>(pCaja->m_pSitio));
        GetEstibador()->SaveSitios();
    } else if (!bGuardada && !bLocal) {                  // a local save has already shown the reason
        {
            // The flag gets its former value back at the end of the block, so the tests of
            // m_bBloqueada below still tell whether this program held the lock.
            const QScopedValueRollback<bool> ajena(pCaja->m_bBloqueada, false);      // locked boxes aren't refreshed
            GetEstibador()->RefrescarDrafton(const_cast<VCSitio *>(pCaja->m_pSitio));
        }
        const QString szOtro = pCaja->GetUsuarioBloqueo();               // known if the server has replied
        // Another user has the lock now, so trying again wouldn't help. The box gives up its lock
        // here, and the message also tells about the copy.
        if (!szOtro.isEmpty() && !EsBloqueoPropio(pCaja)) {
            if (pCaja->m_bBloqueada)
                PierdeBloqueo(pCaja, szOtro);
            Avisa(GetMotivoSoloLectura(pCaja) + QLatin1String("\n\n") + GetAvisoDeCopia(pCaja));
            return false;
        }
        QString szAviso = tr("No se ha podido guardar el proyecto %1. Sus cambios siguen aquí: si se ha perdido la conexión, "
                             "conecte de nuevo con el servidor y vuelva a guardar.").arg(pCaja->m_szNombre);
        // A name that gets this far is the user's own, as other users were dealt with above.
        if (!szOtro.isEmpty())
            szAviso += QLatin1String("\n\n") + tr("Si ha seguido con él en otra sesión suya, esta ya no puede guardarlo: pase allí sus cambios.");
        Avisa(szAviso);
        // The refresh may have entered the user's own name. It is cleared so that
        // EsBloqueoPropio() doesn't take the lock held here for one of another program.
        if (pCaja->m_bBloqueada)
            pCaja->SetUsuarioBloqueo(QString());
    }
    return bGuardada;
}

bool VCSolucionAbierta::OfreceGuardar(QString const &szPregunta)
{
    emit antesDeGuardar();
    const QList<VCMapCaja *> cajas = GetCajas();
    // Without unsaved changes there is nothing to ask, and the caller may go on.
    if (std::none_of(cajas.begin(), cajas.end(), [](VCMapCaja const *pCaja) { return pCaja->IsModified(); }))
        return true;
    const auto eRespuesta = QMessageBox::question(m_pVentana, m_pSitio->m_szNombre, szPregunta,
                                                  QMessageBox::Yes | QMessageBox::No | QMessageBox::Cancel, QMessageBox::Yes);
    // After yes, the result depends on the save: if it fails or is cancelled there, the caller
    // must not go on and lose the changes.
    return eRespuesta == QMessageBox::No || (eRespuesta == QMessageBox::Yes && GuardaTodas());
}

// True: the changes may be discarded. Warns if identifiers have changed, as other unsaved boxes may refer to the new ones.
bool VCSolucionAbierta::ConfirmaDescartar(VCMapCaja const *pCaja)
{
    emit antesDeGuardar();
    if (!pCaja->IsModified())
        return true;
    // True if pQuien inherits from pHeredada and identifiers have changed there. It is used both
    // ways below: the other box may refer to new identifiers of this one, or this one to those of
    // the other.
    const auto sigue = [this](VCMapCaja const *pQuien, VCMapCaja const *pHeredada) {
        return pQuien->HeredasDeLaCaja_Recursivo(pHeredada->m_szID) && TieneRenombrados(m_tablasGuardadas.value(pHeredada->m_szID));
    };
    QStringList aszLigadas;
    for (VCMapCaja const *pOtra : GetModificadas(GetCajas())) {
        if (pOtra != pCaja && (sigue(pOtra, pCaja) || sigue(pCaja, pOtra)))
            aszLigadas.append(pOtra->m_szNombre);
    }
    QString szAviso = tr("Se perderán los cambios sin guardar del proyecto %1.").arg(pCaja->m_szNombre);
    if (!aszLigadas.isEmpty())
        szAviso += QLatin1String("\n\n") + tr("Han cambiado identificadores que también pueden usar otros proyectos sin guardar: %1. Si no "
                                              "descarta también sus cambios, busque errores después.").arg(aszLigadas.join(", "));
    return QMessageBox::warning(m_pVentana, pCaja->m_szNombre, szAviso, QMessageBox::Discard | QMessageBox::Cancel, QMessageBox::Cancel)
        == QMessageBox::Discard;
}

bool VCSolucionAbierta::Recarga(VCMapCaja *pCaja)
{
    if (!ConfirmaDescartar(pCaja))
        return false;
    bool bReleida = false;
    // Success is learned from the signal emitted during ReloadCaja(), not from a return value.
    const auto conexion = connect(GetEstibador(), &VCMapEstibador::signalCajaReleida, this, [&bReleida] { bReleida = true; });
    {
        const VCWaitCursor espera;
        GetEstibador()->ReloadCaja(pCaja);
    }
    // The lambda refers to a local variable, so the connection must not outlive this function: a
    // later reread would write to a variable that no longer exists.
    disconnect(conexion);
    if (bReleida)
        GetEstibador()->RefrescarDrafton(const_cast<VCSitio *>(pCaja->m_pSitio));
    else
        Avisa(tr("No se ha podido leer el proyecto %1").arg(pCaja->m_szNombre));
    // Emitted after a failure too, so that the views show the state that the attempt has left.
    emit cajasCambiadas();
    return bReleida;
}

bool VCSolucionAbierta::Libera(VCMapCaja *pCaja)
{
    emit antesDeGuardar();
    // Unsaved changes must be gone before the lock is: if the user cancels or the box can't be
    // read again, it stays locked with its changes.
    if (pCaja->IsModified() && !Recarga(pCaja))
        return false;
    if (GetEstibador()->DesbloquearCaja(pCaja))
        return true;
    Avisa(tr("No se ha podido proteger el proyecto %1").arg(pCaja->m_szNombre));
    return false;
}
