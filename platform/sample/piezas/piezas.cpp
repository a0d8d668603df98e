/*
 * Builds the objects of an application from short calls that take IDs and texts as plain strings.
 * Nuevo makes an object and PonNombre gives it its ID and name; the functions for tables, grids,
 * processes and actions set the properties of their kind on top. Objects refer to each other by
 * ID, so order matters: a table comes before what is based on it, and an object before the process
 * text that mentions it. An ID that is taken, or that De can't find, stops the program with
 * qFatal, so callers use those results untested.
 */
#include "piezas.h"
#include "boxes/files/vcbankfile.h"
#include "catalogue/data/actualizacion.h"
#include "catalogue/data/componenteactualizacion.h"
#include "catalogue/data/tuboficha.h"
#include "catalogue/data/tubolista.h"
#include "catalogue/dictionary/indicecomplejo.h"
#include "catalogue/dictionary/parteindicecomplejo.h"
#include "catalogue/dictionary/subindexador.h"
#include "catalogue/graphics/dibujo.h"
#include "catalogue/integration/ficheroadjunto.h"
#include "catalogue/frames/lanzadoraction.h"
#include "catalogue/grids/columna.h"
#include "catalogue/grids/rejilla.h"
#include "catalogue/processes/proceso.h"
#include "procesotexto.h"

// --- Any object --------------------------------------------------------------------------------------------------------

VCStringsMapIdiomas Nombres(char const *pszNombre)
{
    // The first text is the default and the second, if there is one, is kept for British English,
    // as in "Nombre|Name". An empty string still splits into one empty part, so first() has
    // something to return.
    const QStringList textos = QString::fromUtf8(pszNombre).split(QLatin1Char('|'));
    VCStringsMapIdiomas nombres(textos.first());
    if (textos.size() > 1)
        nombres.m_aszTextos[VCStringsMapIdiomas::KeyLocale(QLocale(QLocale::English, QLocale::UnitedKingdom))] = textos.at(1);
    return nombres;
}

// Returns a formula, not a text: "Hola|Hello" becomes if(languageCode() = "en", "Hello", "Hola").
// Without a bar, last() and first() are the same part and both branches agree. The texts are put
// between double quotes as they are, so they must hold none themselves.
QByteArray Bilingue(char const *pszTexto)
{
    const QByteArrayList textos = QByteArray(pszTexto).split('|');
    return "if(languageCode() = \"en\", \"" + textos.last() + "\", \"" + textos.first() + "\")";
}

// Replaces the ID that an object got when it was made.
static VCMapObjeto *PonNombre(VCMapObjeto *pObjeto, char const *pszID, char const *pszNombre)
{
    const VCIdentificadorPrimario idInicial = pObjeto->GetIdentificador();
    pObjeto->SetIdentificadorOnly(Id(pszID), true);
    // An object without a parent is also entered in the box's project folder, under its old ID, so
    // the folder has to be told of the change. The old ID was kept above for this.
    if (!pObjeto->GetObjetoPadre())
        pObjeto->GetCaja()->m_carpetaProyecto.OnChangeIDMapObjeto(pObjeto->GetTipo(), idInicial, pObjeto->GetIdentificador());
    // The ID is read back because the object may not have got the one asked for; a difference
    // means that another has it.
    if (pObjeto->GetIdentificador() != Id(pszID))
        qFatal("the identifier %s is taken", pszID);
    if (*pszNombre)
        pObjeto->SetNombres(Nombres(pszNombre));
    return pObjeto;
}

VCMapObjeto *Nuevo(VCContenedorMapObjetos *pEn, EMITipoMapObjeto eTipo, char const *pszID, char const *pszNombre)
{
    VCMapObjeto *pObjeto = pEn->NewObjeto(eTipo);
    // Null means that the container doesn't admit this kind of object.
    if (!pObjeto)
        qFatal("%s can't stand there", pszID);
    return PonNombre(pObjeto, pszID, pszNombre);
}

VCMapObjeto *DeTabla(VCMapCaja *pCaja, EMITipoMapObjeto eTipo, char const *pszTabla, char const *pszID, char const *pszNombre)
{
    VCMapObjeto *pObjeto = Nuevo(pCaja, eTipo, pszID, pszNombre);
    // A null table is allowed, for forms and processes that work without one. With a table, eTipo
    // must be a kind derived from VCMapObjDeTabla, as the cast isn't checked.
    if (pszTabla)
        static_cast<VCMapObjDeTabla *>(pObjeto)->SetTablaAsociada(Tabla(pszTabla)->GetFullID());
    return pObjeto;
}

// Returns the object from the last created box that has it.
static VCMapObjeto *BuscaEnCajas(EMITipoMapObjeto eTipo, VCIdentificadorPrimario const &id)
{
    VCMapObjeto *pHallado = nullptr;
    for (VCMapCaja const *pCaja : GetEstibador()->GetAllCajas()) {
        // The loop goes on after a hit, so that a later box overrides an earlier one.
        if (VCMapObjeto *pObjeto = pCaja->GetObjeto(eTipo, id))
            pHallado = pObjeto;
    }
    return pHallado;
}

VCMapObjeto *De(EMITipoMapObjeto eTipo, char const *pszID)
{
    VCMapObjeto *pObjeto = BuscaEnCajas(eTipo, Id(pszID));
    if (!pObjeto)
        qFatal("no %s of kind %d has been made", pszID, int(eTipo));
    return pObjeto;
}

VCMapObjeto *Variable(VCContenedorMapObjetos *pEn, char const *pszID, EMITipoVariable eTipo, int nDecimales)
{
    VCMapObjeto *pVariable = Nuevo(pEn, EMITipoMapObjeto::Variable, pszID);
    SetTipoVariable(pVariable, eTipo);
    // The value is stored in one byte, so nDecimales must lie between 0 and 255.
    pVariable->SetDataPropiedad(FilaVariable::Decimales, static_cast<unsigned char>(nDecimales));
    return pVariable;
}

VCMapObjeto *Dibujo(VCMapCaja *pCaja, char const *pszID, QImage const &imagen)
{
    VCMapObjeto *pDibujo = Nuevo(pCaja, EMITipoMapObjeto::Dibujo, pszID);
    pDibujo->SetDataPropiedad(FilaDibujo::Imagen, VCImagen(imagen));
    return pDibujo;
}

// The icon's name is also the ID of its Dibujo, so a second request in the same box returns the
// first drawing instead of failing on a taken ID. The image for "tg_imprimir" comes from
// :/Resources/tg_imprimir_m.png.
VCMapObjeto *Icono(VCMapCaja *pCaja, char const *pszIcono)
{
    if (VCMapObjeto *pHecho = pCaja->GetObjeto(EMITipoMapObjeto::Dibujo, Id(pszIcono)))
        return pHecho;
    const QImage imagen(QStringLiteral(":/Resources/%1_m.png").arg(QLatin1String(pszIcono)));
    if (imagen.isNull())
        qFatal("no icon %s", pszIcono);
    return Dibujo(pCaja, pszIcono, imagen);
}

// One map for the whole program, made on the first call. It holds the contents by file name, while
// the map objects hold just the name.
QMap<QString, QByteArray> &GetAdjuntos()
{
    static QMap<QString, QByteArray> adjuntos;
    return adjuntos;
}

void Adjunto(VCMapCaja *pCaja, char const *pszID, char const *pszFichero, QByteArray const &baContenido)
{
    SetFileNameFicheroAdjunto(Nuevo(pCaja, EMITipoMapObjeto::FicheroAdjunto, pszID, pszFichero), QString::fromUtf8(pszFichero));
    // A second attachment with the same file name replaces the content of the first, even if it is
    // in another box.
    GetAdjuntos().insert(QString::fromUtf8(pszFichero), baContenido);
}

QString Fichero(VCMapCaja *pCaja, char const *pszSenda, QByteArray const &baContenido, bool bEnDiscoCliente)
{
    // The last part of the path is the file and those before it are folders: "a/b/c.txt" puts
    // c.txt in b, within a. Without a slash the file goes into the box's top directory.
    QStringList carpetas = QString::fromUtf8(pszSenda).split(QLatin1Char('/'));
    const QString szNombre = carpetas.takeLast();
    VCBankDir *pCarpeta = &pCaja->m_bankDir;
    for (QString const &szCarpeta : qAsConst(carpetas)) {
        // The cast gives null when nothing has that name and also when what has it isn't a folder;
        // a folder is made then. One that exists is reused, so that files with the same path stand
        // together.
        auto *pHecha = qobject_cast<VCBankDir *>(pCarpeta->GetItem(szCarpeta));
        pCarpeta = pHecha ? pHecha : pCarpeta->NewItemDir(szCarpeta);
    }
    VCBankFile *pFichero = pCarpeta->NewItemFile(szNombre);
    pFichero->m_baContenido = baContenido;
    pFichero->m_nFlags = bEnDiscoCliente ? VCBankItem::EnDiscoCliente : 0;
    return pFichero->GetFullPath();
}

// --- Tables ------------------------------------------------------------------------------------------------------------

VCMapObjeto *NuevaTabla(VCMapCaja *pCaja, char const *pszID, char const *pszSingular, char const *pszPlural, EMITipoTabla eTipo,
                        VCMapObjeto const *pPadre)
{
    VCMapObjeto *pTabla = Nuevo(pCaja, EMITipoMapObjeto::Tabla, pszID, pszPlural);
    SetNombreSingularTabla(pTabla, Nombres(pszSingular));
    SetTipoTabla(pTabla, eTipo);
    if (pPadre)
        pTabla->SetDataPropiedad(FilaTabla::TablaDeDatosPadre, pPadre->GetFullID());
    return pTabla;
}

VCMapObjeto *Maestra(VCMapCaja *pCaja, char const *pszID, char const *pszSingular, char const *pszPlural)
{
    VCMapObjeto *pTabla = NuevaTabla(pCaja, pszID, pszSingular, pszPlural);
    // The fields come before the indexes, which are built on them.
    CrearCampoCodigo(pTabla, EMIModoGenerarClaves::SiguienteAlUltimo)->SetNombres(Nombres("Código|Number"));
    CrearCampoNombre(pTabla)->SetNombres(Nombres("Nombre|Name"));
    CrearIndiceCodigo(pTabla);
    CrearIndiceNombre(pTabla);
    return pTabla;
}

VCMapObjeto *Campo(VCMapObjeto *pTabla, EMITipoCampo eTipo, char const *pszID, char const *pszNombre, int nBytes)
{
    VCMapObjeto *pCampo = PonNombre(CrearCampo(pTabla, eTipo), pszID, pszNombre);
    // Zero leaves the length that CrearCampo gave the field.
    if (nBytes)
        SetLongitudCampo(pCampo, nBytes);
    return pCampo;
}

VCMapObjeto *CampoImporte(VCMapObjeto *pTabla, char const *pszID, char const *pszNombre, int nBytes)
{
    VCMapObjeto *pCampo = Campo(pTabla, EMITipoCampo::Numerico, pszID, pszNombre, nBytes);
    pCampo->SetDataPropiedad(FilaCampo::Decimales, static_cast<unsigned char>(2));
    return pCampo;
}

VCMapObjeto *CampoObjeto(VCMapObjeto *pTabla, EMITipoCampoObjeto eTipo, char const *pszID, char const *pszNombre)
{
    return PonNombre(CrearCampoObjeto(pTabla, eTipo, QString::fromLatin1(pszID)), pszID, pszNombre);
}

// The index takes the ID of its first field, so the list must not be empty. The fields become
// parts in the order given: {"CLIENTE", "FECHA"} makes an index CLIENTE whose second part is
// FECHA.
VCMapObjeto *Indice(VCMapObjeto *pTabla, EMITipoIndice eTipo, std::initializer_list<char const *> campos)
{
    VCMapObjeto *pIndice = CrearIndice(pTabla, eTipo);
    pIndice->SetIdentificadorOnly(Id(*campos.begin()), true);
    for (char const *pszCampo : campos)
        CrearParteIndiceCampoCompleto(pIndice, GetCampoByIDPrimario(pTabla, Id(pszCampo)));
    return pIndice;
}

// Works on two levels. The update, named after the link field in pTabla, says which master is
// affected; its component, named after a field of that master, says what value goes into it.
// pszValor is a formula, not a fixed number.
void SumaEnMaestro(VCMapObjeto *pTabla, char const *pszMaestro, char const *pszCampo, char const *pszValor)
{
    VCMapObjeto *pActualizacion = Nuevo(pTabla, EMITipoMapObjeto::Actualizacion, pszMaestro);
    SetCampoEnlazadoActualizacion(pActualizacion, Id(pszMaestro));
    VCMapObjeto *pSuma = Nuevo(pActualizacion, EMITipoMapObjeto::ComponenteActualizacion, pszCampo);
    pSuma->SetDataPropiedad(FilaComponenteActualizacion::Campo, Id(pszCampo));
    pSuma->SetDataPropiedad(FilaComponenteActualizacion::Valor, Formula(pszValor));
}

VCMapObjeto *IndiceComplejo(VCMapCaja *pCaja, char const *pszTabla, char const *pszID, EMITipoIndice eTipo,
                            std::initializer_list<char const *> rutas)
{
    VCMapObjeto *pIndice = DeTabla(pCaja, EMITipoMapObjeto::IndiceComplejo, pszTabla, pszID, "");
    // The same table serves twice: as the one the index belongs to and as the one it searches. The
    // routes are formulas, and their order is the order of the index parts.
    SetTablaBusquedasIndiceComplejo(pIndice, Tabla(pszTabla)->GetFullID());
    SetTipoIndiceComplejo(pIndice, eTipo);
    for (char const *pszRuta : rutas)
        pIndice->NewObjeto(EMITipoMapObjeto::ParteIndiceComplejo)->SetDataPropiedad(FilaParteIndiceComplejo::Campo, Formula(pszRuta));
    return pIndice;
}

VCMapObjeto *Estatica(VCMapCaja *pCaja, char const *pszID, char const *pszNombre,
                      std::initializer_list<std::pair<char const *, char const *>> items)
{
    VCMapObjeto *pEstatica = Nuevo(pCaja, EMITipoMapObjeto::TablaEstatica, pszID, pszNombre);
    for (auto const &item : items)
        Nuevo(pEstatica, EMITipoMapObjeto::TablaEstaticaItem, item.first, item.second);
    return pEstatica;
}

// --- Searches and grids ------------------------------------------------------------------------------------------------

VCMapObjeto *Busqueda(VCMapCaja *pCaja, char const *pszTabla, char const *pszID, char const *pszNombre,
                      char const *pszIndice, EMIModoComponenteBusqueda eModo)
{
    VCMapObjeto *pBusqueda = DeTabla(pCaja, EMITipoMapObjeto::Busqueda, pszTabla, pszID, pszNombre);
    // The search has a single component, which uses the index pszIndice in the way that eModo
    // says. The index is set by its short ID, and nothing here checks that the table has it.
    VCMapObjeto *pComponente = pBusqueda->NewObjeto(EMITipoMapObjeto::ComponenteBusqueda);
    SetIndiceComponenteBusqueda(pComponente, Id(pszIndice));
    SetModoComponenteBusqueda(pComponente, eModo);
    return pBusqueda;
}

VCMapObjeto *Rejilla(VCMapCaja *pCaja, char const *pszTabla, char const *pszID, char const *pszNombre)
{
    VCMapObjeto *pRejilla = DeTabla(pCaja, EMITipoMapObjeto::Rejilla, pszTabla, pszID, pszNombre);
    SetModoVerCabecerasRejilla(pRejilla, EMIModoVerCabecerasRejilla::Horizontal);        // without record numbers
    return pRejilla;
}

VCMapObjeto *Columna(VCMapObjeto *pRejilla, char const *pszContenido, char const *pszCabecera, int nAncho, bool bDerecha)
{
    VCMapObjeto *pColumna = pRejilla->NewObjeto(EMITipoMapObjeto::Columna);
    pColumna->SetNombres(Nombres(pszCabecera));
    SetContenidoCuerpoColumna(pColumna, Formula(pszContenido));
    SetAnchoColumna(pColumna, nAncho);
    SetAnchoRedimensionableColumna(pColumna, true);
    // The three setters have the same signature, so header, body and footer can be set in turn
    // through a pointer.
    for (auto const pCentra : {SetAlineamientoVerticalTextoCabecera, SetAlineamientoVerticalTextoCuerpo, SetAlineamientoVerticalTextoPie})
        pCentra(pColumna, EMIAlineacionVerticalGeneric::Centrado);
    if (bDerecha) {
        SetAlineamientoHorizontalTextoCabecera(pColumna, EMIAlineacionHorizontalGeneric::Derecha);
        SetAlineamientoHorizontalTextoCuerpo(pColumna, EMIAlineacionHorizontalGeneric::Derecha);
        SetAlineamientoHorizontalTextoPie(pColumna, EMIAlineacionHorizontalGeneric::Derecha);
    }
    return pColumna;
}

// Ties a control to an index. The formulas in resolucion stand for the parts of the index, and
// pszCondicion says when the subindexer is active.
void Subindexador(VCMapObjeto *pControl, char const *pszIndice, VCListaFormulas const &resolucion, char const *pszCondicion)
{
    VCMapObjeto *pSubindexador = pControl->NewObjeto(EMITipoMapObjeto::Subindexador);
    pSubindexador->SetDataPropiedad(FilaSubindexador::Indice, Id(pszIndice));
    pSubindexador->SetDataPropiedad(FilaSubindexador::ResolucionDePartesDelIndice, resolucion);
    pSubindexador->SetDataPropiedad(FilaSubindexador::CondicionDeActivo, Formula(pszCondicion));
}

// The width given to Columna stays set, but the column now takes the space available. It is
// returned so that the call can wrap Columna.
VCMapObjeto *Estira(VCMapObjeto *pColumna)
{
    SetTipoAnchoColumna(pColumna, EMITipoAnchoColumna::MaximoDisponible);
    return pColumna;
}

// The footer is switched on in the column's parent, so the column must already be in its grid, and
// the whole grid gets a footer. The body takes the local number format too, so that the figures
// match their total.
void SumaEnPie(VCMapObjeto *pColumna)
{
    SetPieActivoRejilla(pColumna->GetObjetoPadre(), true);
    SetTipoContenidoPieColumna(pColumna, EMITipoContenidoPieColumna::SumaAcumulada);
    SetFormatoNumericoPieColumna(pColumna, EMITipoFormatoNumerico::Local);
    SetNumeroDecimalesPieColumna(pColumna, 2);
    SetFormatoNumericoCuerpoColumna(pColumna, EMITipoFormatoNumerico::Local);
}

// --- Processes ---------------------------------------------------------------------------------------------------------

static QString ParametroCompleto(VCMapObjeto const *pInstr, int n, QString const &szTexto)
{
    // EscribeProceso is given this function to turn the short IDs of a process text into full
    // ones. The data type of property n decides whether its text is an ID at all; other texts go
    // back unchanged.
    const EMITipoDeDato eDato = pInstr->ResuelveTipoDeDatoPropiedad(n);
    // A text with an @ is taken as already complete.
    if (szTexto.isEmpty() || szTexto.contains(QLatin1Char('@')))
        return szTexto;
    // Here the property also tells the kind of object, so the ID is enough to find it.
    if (eDato == EMITipoDeDato::Referencia)
        return De(pInstr->ResuelveTipoMapObjetoPropiedad(n), szTexto.toLatin1())->GetFullID().GetTexto();
    if (eDato != EMITipoDeDato::IdentificadorTotal)
        return szTexto;
    QString szID;
    // An IdentificadorTotal may be of any kind, so the kinds are tried by number until one has the
    // ID. If two kinds share it, the lower number wins. The loop stops once GetIDCompuesto has
    // filled szID.
    for (int nTipo = 0; nTipo < NumeroTiposMapObjeto && szID.isEmpty(); nTipo++) {
        if (VCMapObjeto const *pObjeto = BuscaEnCajas(EMITipoMapObjeto(nTipo), VCIdentificadorPrimario(szTexto)))
            IdTotal(pObjeto).GetIDCompuesto(szID);
    }
    if (szID.isEmpty())
        qFatal("no %s has been made", qPrintable(szTexto));
    return szID;
}

// The IDs are resolved while the text is being written, so the objects it mentions must have been
// made by then.
void Escribe(VCMapObjeto *pProceso, QByteArray const &baTexto)
{
    EscribeProceso(pProceso, baTexto, ParametroCompleto);
}

VCMapObjeto *Proceso(VCMapCaja *pCaja, char const *pszID, char const *pszNombre, EMIOrigenDeDatos eOrigen, char const *pszTabla)
{
    VCMapObjeto *pProceso = DeTabla(pCaja, EMITipoMapObjeto::Proceso, pszTabla, pszID, pszNombre);
    pProceso->SetDataPropiedad(FilaProceso::Origen, static_cast<signed char>(eOrigen));
    return pProceso;
}

// Unlike the origin in Proceso, the destination needs a table. The process is returned so that the
// call can be nested in Escribe.
VCMapObjeto *ConDestino(VCMapObjeto *pProceso, EMIOrigenDeDatos eDestino, char const *pszTabla)
{
    pProceso->SetDataPropiedad(FilaProceso::Destino, static_cast<signed char>(eDestino));
    pProceso->SetDataPropiedad(FilaProceso::TablaDestino, Tabla(pszTabla)->GetFullID());
    return pProceso;
}

VCMapObjeto *Tubo(VCMapCaja *pCaja, EMITipoMapObjeto eTipo, char const *pszID, char const *pszNombre, char const *pszDesde,
                  char const *pszHasta, std::initializer_list<std::pair<char const *, char const *>> capilares)
{
    VCMapObjeto *pTubo = DeTabla(pCaja, eTipo, pszDesde, pszID, pszNombre);
    pTubo->SetDataPropiedad(FilaTuboLista::TablaDestino, Tabla(pszHasta)->GetFullID());
    VCListaIdFormulas lista;
    // Each pair is a field of the destination and the formula that fills it.
    for (auto const &[pszCampo, pszFormula] : capilares)
        lista.append({Id(pszCampo), Formula(pszFormula)});
    // The two kinds of tube keep this list under different properties. A kind other than TuboLista
    // is treated as TuboFicha.
    pTubo->SetDataPropiedad(eTipo == EMITipoMapObjeto::TuboLista ? FilaTuboLista::ResolucionDeCamposEnDestino
                                                                 : FilaTuboFicha::ResolucionDeCamposEnDestino, lista);
    return pTubo;
}

// The connection knows its handler by ID alone, so it can be made before the handler. Both
// Manejador functions then make an EventoSlot with the same pszID, and that shared ID is the only
// link between the two.
static VCMapObjeto *Conexion(VCMapObjeto *pObjeto, char const *pszID, EMISignalEventoConnect eSignal, char const *pszControl)
{
    VCMapObjeto *pConexion = pObjeto->NewObjeto(EMITipoMapObjeto::EventoConnect);
    pConexion->SetDataPropiedad(FilaEventoConnect::Control, QString::fromLatin1(pszControl));
    pConexion->SetDataPropiedad(FilaEventoConnect::Senal, static_cast<signed char>(eSignal));
    pConexion->SetDataPropiedad(FilaEventoConnect::ManejadorDeEvento, Id(pszID));
    return pConexion;
}

// Returns the handler still empty, for the caller to fill with Escribe.
VCMapObjeto *Manejador(VCMapObjeto *pObjeto, char const *pszID, EMISignalEventoConnect eSignal, char const *pszControl)
{
    Conexion(pObjeto, pszID, eSignal, pszControl);
    return Nuevo(pObjeto, EMITipoMapObjeto::EventoSlot, pszID);
}

VCMapObjeto *Manejador(VCMapObjeto *pObjeto, char const *pszID, VCMapObjeto const *pAccion)
{
    // The signal is the same for any action, so the connection also needs the full ID of the one
    // it answers to.
    Conexion(pObjeto, pszID, EMISignalEventoConnect::AccionDisparada, "")->SetDataPropiedad(FilaEventoConnect::Accion, pAccion->GetFullID());
    return Nuevo(pObjeto, EMITipoMapObjeto::EventoSlot, pszID);
}

// --- Actions and menus -------------------------------------------------------------------------------------------------

VCMapObjeto *Accion(VCMapCaja *pCaja, char const *pszID, char const *pszNombre, QList<VCMapObjeto const *> const &objetos)
{
    VCMapObjeto *pAccion = Nuevo(pCaja, EMITipoMapObjeto::Action, pszID, pszNombre);
    QList<VCIdentificadorTotal> ids;
    for (VCMapObjeto const *pObjeto : objetos)
        ids.append(IdTotal(pObjeto));
    SetIdObjetosAction(pAccion, ids);
    return pAccion;
}

VCMapObjeto *Accion(VCMapCaja *pCaja, char const *pszID, char const *pszNombre, EMIComandoAction eComando)
{
    VCMapObjeto *pAccion = Nuevo(pCaja, EMITipoMapObjeto::Action, pszID, pszNombre);
    SetComandoAction(pAccion, eComando);
    return pAccion;
}

// A null object makes a separator. A menu is added as a submenu, and anything else is taken to be
// an action, so a form or a process has to be wrapped in an Accion first.
void Lanzador(VCMapObjeto *pMenu, VCMapObjeto const *pObjeto)
{
    VCMapObjeto *pLanzador = pMenu->NewObjeto(EMITipoMapObjeto::LanzadorAction);
    if (!pObjeto) {
        SetEstiloLanzadorAction(pLanzador, EMIEstiloLanzadorAction::Separador);
    } else if (pObjeto->GetTipo() == EMITipoMapObjeto::Menu) {
        SetEstiloLanzadorAction(pLanzador, EMIEstiloLanzadorAction::Menu);
        SetMenuLanzadorAction(pLanzador, pObjeto->GetFullID());
    } else {
        SetEstiloLanzadorAction(pLanzador, EMIEstiloLanzadorAction::Accion);
        SetActionLanzadorAction(pLanzador, pObjeto->GetFullID());
    }
}
