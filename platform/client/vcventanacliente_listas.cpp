/*
 * Opens new views from the records of the view in front. A command first copies the list of that
 * view, asks the user in a dialog, and then works on the copy. A selection of its records goes
 * through AbreParteDeLista, which keeps the list's viewer or falls back to a table of all fields.
 * Widgets that need no map object go through AbreRunView, while related records and other viewers
 * go through AbreObjeto. A smart pointer holds the copy until release() hands it to a view, so a
 * cancelled dialog leaves nothing behind.
 */
#include "vcventanacliente_listas.h"
#include "boxes/vcmapcaja.h"
#include "browse/pickers/vcdlgcampostree.h"
#include "browse/pickers/vcdlgsubobjetos.h"
#include "browse/pickers/vcfiltrosubobjetos.h"
#include "browse/pickers/vclistamapobjetosdlg.h"
#include "browse/pickers/vclistamapobjetosmodel.h"
#include "browse/pickers/vcsubobjetosmodel.h"
#include "catalogue/dictionary/campo.h"
#include "catalogue/dictionary/indice.h"
#include "catalogue/dictionary/tabla.h"
#include "controls/cards/vccasillerorunview.h"
#include "controls/comandoslista.h"
#include "controls/coverflow/vccoverflowrunview.h"
#include "controls/models/vccampolista.h"
#include "controls/models/vcmodelodelista.h"
#include "controls/runviews/vcdobletabladirmaeshistrunview.h"
#include "controls/runviews/vctabladirrunview.h"
#include "controls/tiposdevista.h"
#include "controls/vcpvcontrol.h"
#include "controls/vcviewpvc.h"
#include "dialogs/vcbusquedapalabrasdlg.h"
#include "dialogs/vcesquemarundlg.h"
#include "dialogs/vcnavegantedlg.h"
#include "model/vcgestormensajes.h"
#include "model/vcmapobjeto.h"
#include "processes/vcprocesadorlistaclient.h"
#include "records/vcclientficha.h"
#include "records/vcmainsucursalrundata.h"
#include "records/vcregistro.h"
#include "records/vctabladir.h"
#include "session/vcgestorsucursalesrun.h"
#include "session/vcmainsucursalrunapp.h"
#include "shell/vcwaitcursor.h"
#include "vcventanacliente.h"
#include <QMessageBox>

using CopiaDeLista = std::unique_ptr<VCProcesadorListaClient>;

// Returns a copy of the view's list, because the view may close while a dialog is open. Null if the view shows no list.
static CopiaDeLista CopiaLista(VCPVControl *pControl)
{
    // qobject_cast gives null both for a null pointer and for a processor of another class, so a
    // missing control, an idle one and a form all end in the same null result.
    auto *pLista = qobject_cast<VCProcesadorListaClient *>(pControl ? pControl->GetProcesadorActivo() : nullptr);
    return CopiaDeLista(pLista ? static_cast<VCProcesadorListaClient *>(pLista->DuplicarProcesador()) : nullptr);
}

// Returns a copy of the current view's list; null if it shows none. The view may also show
// all fields of a table, without a map object.
static CopiaDeLista CopiaListaEnFrente(VCVentanaCliente &ventana)
{
    if (VCPVControl *pControl = ventana.GetControlActual())
        return CopiaLista(pControl);
    QWidget const *pVista = ventana.GetCurrentView();
    const QList<VCRunViewLista *> listas = pVista ? pVista->findChildren<VCRunViewLista *>() : QList<VCRunViewLista *>();
    // A view can hold several lists, so the one around the view's focus widget is preferred. If
    // none contains it, the first list is taken, and value(0) gives null when there are no lists
    // at all.
    const auto conFoco = std::find_if(listas.begin(), listas.end(), [&](VCRunViewLista const *p) { return p->isAncestorOf(pVista->focusWidget()); });
    VCRunViewLista const *pRunView = conFoco == listas.end() ? listas.value(0) : *conFoco;
    VCProcesadorListaClient *pLista = pRunView ? pRunView->GetModelo()->GetLista() : nullptr;
    return CopiaDeLista(pLista ? static_cast<VCProcesadorListaClient *>(pLista->DuplicarProcesador()) : nullptr);
}

// Declared here because AbreParteDeLista needs it, and because it and AbreRunView call each other.
static void AbreComoTabla(VCVentanaCliente &ventana, VCProcesadorListaClient *pLista);

static void AbreParteDeLista(VCVentanaCliente &ventana, VCProcesadorListaClient const &lista, VCTabladir const &parte, QString const &szQue)
{
    auto *pNueva = new VCProcesadorListaClient(lista);
    // The new list gets its own copy of the records, because callers pass a local object or one
    // that they delete soon after this call.
    pNueva->SetTabladir(new VCTabladir(parte));
    // A list whose main object is a type of view opens again in that viewer, with szQue passed on
    // for the new view. Without such an object it opens as a table of all fields, and szQue isn't
    // used.
    if (lista.m_pMOMain && EsTipoDeVista(lista.m_pMOMain->GetTipo()))
        ventana.addNewViewPVC(pNueva, &szQue);
    else
        AbreComoTabla(ventana, pNueva);
}

static void InformaDeLista(QString const &szTexto) { GetGestorMensajes()->Send(szTexto, VCGestorMensajes::Informacion, 0); }

// Sorts the list before it is grouped. Grouping would also do this, but without showing
// progress, and without reporting a failure.
static bool LeeEnOrden(VCVentanaCliente &ventana, VCProcesadorLista &lista, QString const &szCampo)
{
    // Both callers give up when this returns false, so grouping starts only on a list that has
    // been sorted by the same field.
    return lista.Ordenar(szCampo, true, &ventana);
}

// Returns the title for the records with one value of a field. For a pointer field this is
// the name of the master, not its code.
static QString TituloDeParte(VCProcesadorListaClient &lista, QString const &szCampo, VCTabladir const &parte, VCDato const &valor)
{
    int nColumna = 0;
    VCMapObjeto const *pCampo = GetCampoByIDCompuesto(lista.GetMapTabla(), szCampo, nColumna);
    // The path to the name is used only when the field was found and nColumna stayed 0. In other
    // cases szRuta is empty and the field itself gives the text.
    const QString szRuta = pCampo && !nColumna ? VCCampoLista::RutaDelNombre(pCampo) : QString();
    // Only the last step of a compound field is replaced: with the path "C", the field "A.B"
    // becomes "A.C". A field without a dot gives lastIndexOf -1, so left(0) is empty and the
    // result is just "C".
    const VCCampoLista nombre(lista.GetMapTabla(), szRuta.isEmpty() ? szCampo : szCampo.left(szCampo.lastIndexOf('.') + 1) + szRuta);
    // The records of a part share the value, so its first one is enough to find the name. If it
    // can't be read, or the name is empty, the value's own text becomes the title.
    const QString szNombre = lista.LeerFicha(parte.GetDir(0)) ? nombre.GetTexto(lista, -1, -1) : QString();
    return szNombre.isEmpty() ? valor.GetTexto() : szNombre;
}

// Sorts a copy of the list by the chosen field, splits it into one part for each value, and opens
// each part through AbreParteDeLista. Cancelling the dialog or a failed sort ends it before
// anything is opened.
void MultiparteLista(VCVentanaCliente &ventana, VCPVControl &control)
{
    const CopiaDeLista pLista = CopiaLista(&control);
    if (!pLista)
        return;
    VCDlgCamposTree dialogo(false, pLista->GetMapTabla(), true, false, 0, VCFiltroSubObjetos::Objeto, 0, 0, &ventana);
    dialogo.SetTitulo(VCVentanaCliente::tr("Multipartir"), true);
    if (dialogo.exec() != QDialog::Accepted || !LeeEnOrden(ventana, *pLista, dialogo.m_szIdCampo))
        return;
    // The two lists run in parallel: valores.at(i) is the value shared by the records of
    // partes.at(i). The parts belong to this function.
    QList<VCTabladir *> partes;
    QList<VCDato> valores;
    {
        // The block ends the wait cursor before the question below can appear.
        const VCWaitCursor espera;
        pLista->MultiPartir(dialogo.m_szIdCampo, partes, valores);
    }
    // Up to 12 views open at once without a question; 13 or more need a Yes.
    constexpr int nSinPreguntar = 12;
    const QString szPregunta = VCVentanaCliente::tr("Se abrirán %1 vistas. ¿Continuar?").arg(partes.size());
    if (partes.size() <= nSinPreguntar || QMessageBox::question(&ventana, dialogo.windowTitle(), szPregunta) == QMessageBox::Yes) {
        for (int i = 0; i < partes.size(); i++)
            AbreParteDeLista(ventana, *pLista, *partes.at(i), TituloDeParte(*pLista, dialogo.m_szIdCampo, *partes.at(i), valores.at(i)));
    }
    // Reached after a No as well, so the parts are freed in either case. The opened views are not
    // affected, because they have copies.
    qDeleteAll(partes);
}

// Works like MultiparteLista up to the sort, but collects the records into one result and opens a
// single view. An empty result gives a message instead of an empty view.
void AbreDuplicados(VCVentanaCliente &ventana, VCPVControl &control)
{
    const CopiaDeLista pLista = CopiaLista(&control);
    if (!pLista)
        return;
    VCDlgSubObjetos dialogo(pLista->GetMapTabla(), EMITipoMapObjeto::Campo, 0, VCFiltroSubObjetos::Objeto, 0, 0,
                            VCSubObjetosModel::eSoloNombre, &ventana);
    dialogo.SetTitulo(VCVentanaCliente::tr("Campos duplicados"), true);
    if (dialogo.exec() != QDialog::Accepted || !LeeEnOrden(ventana, *pLista, dialogo.m_idSubObjeto.GetTexto()))
        return;
    VCTabladir duplicados;
    {
        const VCWaitCursor espera;
        pLista->CamposDuplicados(dialogo.m_idSubObjeto, duplicados);
    }
    if (duplicados.GetCuenta())
        AbreParteDeLista(ventana, *pLista, duplicados, VCVentanaCliente::tr("duplicados"));
    else
        InformaDeLista(VCVentanaCliente::tr("Ninguna ficha repite el contenido de ese campo"));
}

// Offers the other viewers that take a list of the same table, and opens the copied list with the
// chosen one. The current view stays open with its own list.
void AbreConOtroVisor(VCVentanaCliente &ventana, VCPVControl &control)
{
    CopiaDeLista pLista = CopiaLista(&control);
    if (!pLista)
        return;
    QList<VCMapObjeto const *> visores;
    VCMapCaja const *pCaja = GetGestorSucursalesRun()->m_pRaiz->GetInstancia()->GetCaja();
    pCaja->GetAllObjetosSegunOrigen(EMIOrigenDeDatos::Lista, pLista->GetMapTabla()->GetFullID(), visores);
    // Removes the viewer already in use, objects that aren't a type of view, and private ones. A
    // list without a main object has nothing to match in the first test, so it loses no viewer
    // there.
    visores.erase(std::remove_if(visores.begin(), visores.end(), [&pLista](VCMapObjeto const *p) {
        return p == pLista->m_pMOMain || !EsTipoDeVista(p->GetTipo()) || p->TieneEstilo(VCMapObjeto::Privado);
    }), visores.end());
    if (visores.isEmpty()) {
        InformaDeLista(VCVentanaCliente::tr("No hay otro visor de %1").arg(pLista->GetMapTabla()->GetNombre()));
        return;
    }
    VCListaMapObjetosDlg dialogo(visores, &ventana);
    dialogo.setWindowTitle(VCVentanaCliente::tr("Generar vista con otro visor"));
    dialogo.GetModel()->SetModoUsuarioFinal();
    if (dialogo.exec() != QDialog::Accepted)
        return;
    // The viewer is changed on the copy, before release() gives it away. After that call pLista is
    // null and must not be used.
    pLista->InitObjetoMain(dialogo.m_pMapObjeto);
    ventana.AbreObjeto(pLista.release());
}

// --- Related records ---------------------------------------------------------------------------------------------------

static CopiaDeLista CopiaListaOFicha(VCPVControl &control)
{
    // Lets Navega work from forms too: if the control shows no list, its current record becomes a
    // list of one. The result is null when there is no record, or when its GetDir() is 0.
    if (CopiaDeLista pLista = CopiaLista(&control))
        return pLista;
    auto const *pFicha = static_cast<VCClientFicha *>(control.GetProcesadorActivo()->GetFicha());
    if (!pFicha || !pFicha->GetDir())
        return nullptr;
    auto pLista = std::make_unique<VCProcesadorListaClient>(new VCClientFicha(*pFicha));
    // AddDir's result is stored as the current position, so that commands for the current record
    // find the form's record in the new list.
    pLista->m_nDirActual = int(pLista->AddDir(pFicha->GetDir()));
    return pLista;
}

static VCProcesadorLista *CargaRelacionadas(VCProcesadorListaClient &lista, VCNaveganteDlg const &eleccion)
{
    const VCWaitCursor espera;
    // The mode decides where the search starts: the masters of the list, the details of its
    // current record, or by default the details of all its records. Only the second uses
    // m_nDirActual, which Navega has checked beforehand.
    switch (eleccion.m_nModo) {
    case VCNaveganteDlg::eMaestros: return CargaMaestros(lista, eleccion.m_idCampo);
    case VCNaveganteDlg::ePluralesDeUno: return lista.CargarHistorico(unsigned(lista.m_nDirActual), eleccion.m_idHistorico, true);
    default: return lista.CargarHistoricoTodos(eleccion.m_idHistorico, true, false);
    }
}

// Opens the records to which a schema leads. bDeUna: from the current record; otherwise from all records of the list.
static void NavegaPorEsquema(VCVentanaCliente &ventana, VCProcesadorListaClient &lista, VCMapObjeto const *pEsquema, bool bDeUna)
{
    // With -1 no record is current, so the schema starts from the whole list. This changes only
    // the caller's copy, not the position in the visible view.
    if (!bDeUna)
        lista.m_nDirActual = -1;
    VCEsquemaRunDlg dialogo(pEsquema, &lista, &ventana);
    if (dialogo.exec() != QDialog::Accepted)
        return;
    // Keeps the wait cursor to the run itself. It is gone before a view opens or the message for
    // an empty result is sent.
    const auto sigue = [&dialogo] {
        const VCWaitCursor espera;
        return dialogo.RunSenda();
    };
    if (VCProcesador *pRelacionadas = sigue())
        ventana.AbreObjeto(pRelacionadas);
    else
        InformaDeLista(VCVentanaCliente::tr("No hay fichas en %1").arg(dialogo.CalculaNombreSenda(dialogo.GetSenda())));
}

// Leads from a list or a form to related records, either by a direct relation chosen in the dialog
// or by a schema that contains the table. It needs at least one record, and for ePluralesDeUno
// also a current one.
void Navega(VCVentanaCliente &ventana, VCPVControl &control, int nModo)
{
    const CopiaDeLista pLista = CopiaListaOFicha(control);
    if (!pLista || !pLista->GetTabladir().GetCuenta() || (nModo == VCNaveganteDlg::ePluralesDeUno && !GetDirActual(*pLista))) {
        InformaDeLista(VCVentanaCliente::tr("Seleccione antes una ficha"));
        return;
    }
    VCNaveganteDlg dialogo(nModo, ventana.GetRaiz()->GetInstancia()->GetCaja(), pLista->GetMapTabla(), &ventana);
    QList<VCMapObjeto const *> esquemas;
    GetAllEsquemasConNodoTabla(pLista->GetMapTabla(), true, esquemas);
    VCMapObjeto const *pElegido = nullptr;
    // Each schema becomes an extra path in the dialog. Its callback only notes the choice in
    // pElegido, which must therefore outlive the dialog's exec().
    for (VCMapObjeto const *pEsquema : qAsConst(esquemas))
        dialogo.AddOtroCamino(pEsquema, [&pElegido, pEsquema] { pElegido = pEsquema; });
    // A chosen schema is recognised by a dialog that wasn't accepted but has set pElegido. If that
    // is still null the user has cancelled, and nothing happens.
    if (dialogo.exec() != QDialog::Accepted) {
        if (pElegido)
            NavegaPorEsquema(ventana, *pLista, pElegido, nModo == VCNaveganteDlg::ePluralesDeUno);
    } else if (VCProcesadorLista *pRelacionadas = CargaRelacionadas(*pLista, dialogo)) {
        pRelacionadas->InitObjetoMain(dialogo.m_pMOPVC);
        ventana.AbreObjeto(pRelacionadas);
    }
}

// --- Views of a list without a map object ------------------------------------------------------------------------------

static void PideLista() { InformaDeLista(VCVentanaCliente::tr("Abra antes una lista de fichas")); }

// Opens a view of a table. If its processes return a list, this is opened with all its fields.
static void AbreRunView(VCVentanaCliente &ventana, VCRunView *pRunView, VCMapObjeto const *pTabla)
{
    // findChildren doesn't include the widget itself, so a pRunView that is a list is added
    // separately. Without this, the output of its processes would not be connected.
    QList<VCRunViewLista *> listas = pRunView->findChildren<VCRunViewLista *>();
    if (auto *pPropia = qobject_cast<VCRunViewLista *>(pRunView))
        listas.append(pPropia);
    for (VCRunViewLista const *pLista : qAsConst(listas)) {
        // The handler owns pSalida: a list passes to a new view and anything else is deleted. The
        // new view comes through AbreRunView again, so its own processes are connected in the same
        // way.
        QObject::connect(pLista, &VCRunViewLista::onProcesadorDeSalida, &ventana, [&ventana](VCProcesador *pSalida) {
            if (auto *pOtra = qobject_cast<VCProcesadorListaClient *>(pSalida))
                AbreComoTabla(ventana, pOtra);
            else
                delete pSalida;
        });
    }
    auto *pVista = new VCViewDezAzodazGenerico(&ventana);
    pVista->InitWidget(pRunView);
    // Focus given to the outer view goes on to the widget inside, so the keyboard works there at
    // once.
    pVista->setFocusProxy(pRunView);
    ventana.AddView(pVista, pTabla, nullptr);
}

// Opens a list with all its fields. Takes ownership.
static void AbreComoTabla(VCVentanaCliente &ventana, VCProcesadorListaClient *pLista)
{
    auto *pTabla = new VCTabladirRunView;
    pTabla->Init(pLista);
    AbreRunView(ventana, pTabla, pLista->GetMapTabla());
}

void AbreTodosLosCampos(VCVentanaCliente &ventana)
{
    if (CopiaDeLista pLista = CopiaListaEnFrente(ventana))
        AbreComoTabla(ventana, pLista.release());
    else
        PideLista();
}

// Returns a copy of the current view's list, after the user has selected a sub-object of its table. Null
// if there is no list, or if the user cancels.
static CopiaDeLista PideListaYSubObjeto(VCVentanaCliente &ventana, QString const &szTitulo, EMITipoMapObjeto eTipo, unsigned int nFiltro,
                                        VCIdentificadorPrimario &id)
{
    // Shared by the commands that need both a list and one of its fields or details. The parameter
    // id is written only when the result isn't null, so callers must test the list before they use
    // it.
    CopiaDeLista pLista = CopiaListaEnFrente(ventana);
    if (!pLista) {
        PideLista();
        return nullptr;
    }
    VCDlgSubObjetos dialogo(pLista->GetMapTabla(), eTipo, nFiltro, 0, 0, 0, VCSubObjetosModel::eSoloNombre, &ventana);
    dialogo.SetTitulo(szTitulo, true);
    if (dialogo.exec() != QDialog::Accepted)
        return nullptr;
    id = dialogo.m_idSubObjeto;
    return pLista;
}

void AbreConPlurales(VCVentanaCliente &ventana)
{
    VCIdentificadorPrimario idHistorico;
    CopiaDeLista pLista = PideListaYSubObjeto(ventana, VCVentanaCliente::tr("Plurales"), EMITipoMapObjeto::Historico, 0, idHistorico);
    if (!pLista)
        return;
    // The table is read before release(), because pLista is null afterwards. The commands for
    // cells and the carousel keep the same order.
    VCMapObjeto const *pTabla = pLista->GetMapTabla();
    auto *pListas = new VCDobleTabladirMaesHistRunView;
    pListas->Init(pLista.release(), idHistorico);
    AbreRunView(ventana, pListas, pTabla);
}

void AbreComoCasillas(VCVentanaCliente &ventana)
{
    using F = VCFiltroSubObjetos;
    constexpr int nColumnas = 5;
    VCIdentificadorPrimario idCampo;
    // The filter flags are joined, so pictures, plain texts and rich texts are all offered. The
    // carousel passes only the flag for pictures.
    CopiaDeLista pLista = PideListaYSubObjeto(ventana, VCVentanaCliente::tr("Dibujos o textos"), EMITipoMapObjeto::Campo,
                                              F::Dibujo | F::Texto | F::TextoEnriquecido, idCampo);
    if (!pLista)
        return;
    VCMapObjeto const *pTabla = pLista->GetMapTabla();
    auto *pCasillas = new VCCasilleroRunView;
    pCasillas->Init(pLista.release(), idCampo, nColumnas);
    AbreRunView(ventana, pCasillas, pTabla);
}

void AbreComoCarrusel(VCVentanaCliente &ventana)
{
    VCIdentificadorPrimario idCampo;
    CopiaDeLista pLista = PideListaYSubObjeto(ventana, VCVentanaCliente::tr("Dibujos"), EMITipoMapObjeto::Campo,
                                              VCFiltroSubObjetos::Dibujo, idCampo);
    if (!pLista)
        return;
    VCMapObjeto const *pTabla = pLista->GetMapTabla();
    auto *pCarrusel = new VCCoverFlowRunView;
    pCarrusel->Init(pLista.release(), idCampo);
    AbreRunView(ventana, pCarrusel, pTabla);
}

// Returns the first index of the type in the table's order, or null if there is none. Further
// indexes of that type are ignored.
static VCMapObjeto const *PrimerIndiceDeTipo(VCMapObjeto const *pTabla, EMITipoIndice eTipo)
{
    QList<VCMapObjeto const *> indices;
    pTabla->GetObjetos(EMITipoMapObjeto::Indice, indices);
    const auto it = std::find_if(indices.cbegin(), indices.cend(), [eTipo](VCMapObjeto const *p) { return GetTipoIndice(p) == eTipo; });
    return it == indices.cend() ? nullptr : *it;
}

// The list supplies the table, the branch and the viewer, but its records don't limit the search.
// bTrozos must choose the index, the dialog's mode and the search function alike, since a search
// by fragments uses another type of index.
void BuscaPalabras(VCVentanaCliente &ventana, bool bTrozos)
{
    const CopiaDeLista pLista = CopiaListaEnFrente(ventana);
    if (!pLista) {
        PideLista();
        return;
    }
    VCMapObjeto const *pTabla = pLista->GetMapTabla();
    VCMapObjeto const *pIndice = PrimerIndiceDeTipo(pTabla, bTrozos ? EMITipoIndice::TrozosDePalabras : EMITipoIndice::Palabras);
    if (!pIndice) {
        InformaDeLista(VCVentanaCliente::tr("La tabla %1 no tiene un índice para esta búsqueda").arg(pTabla->GetNombre()));
        return;
    }
    VCBusquedaPalabrasDlg dialogo(&ventana, bTrozos ? VCBusquedaPalabrasDlg::eTrozos : VCBusquedaPalabrasDlg::ePalabras);
    if (dialogo.exec() != QDialog::Accepted)
        return;
    VCMainSucursalRunData *pDatos = pLista->GetClientFicha()->GetSucursal();
    VCIdentificadorPrimario const &idTabla = pTabla->GetIdentificador(), &idIndice = pIndice->GetIdentificador();
    const QString szPalabras = dialogo.GetPalabras();
    VCTabladir halladas;
    // The view opens only if the search returns true, and the words become its title. After a
    // false nothing is opened, and no message is sent from here.
    if (bTrozos ? pDatos->BusTdTrozosPalabras(idTabla, idIndice, szPalabras, halladas)
                : pDatos->BusTdPalabras(idTabla, idIndice, szPalabras, true, halladas))
        AbreParteDeLista(ventana, *pLista, halladas, szPalabras);
}
