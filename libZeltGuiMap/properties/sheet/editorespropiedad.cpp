#include "editorespropiedad.h"
#include "boxes/vcmapcaja.h"
#include "browse/pickers/vccampostreemodel.h"
#include "catalogue/forms/control.h"
#include "catalogue/processes/eventoconnect.h"
#include "catalogue/processes/eventoslot.h"
#include "catalogue/processes/instruccion.h"
#include "catalogue/processes/proceso.h"
#include "catalogue/reglas.h"
#include "editviews/base/vcmapmodel.h"
#include "editornumero.h"
#include "model/filaobjeto.h"
#include "properties/formula/vceditbrowserformulalist.h"
#include "properties/formula/vceditbrowserreferencias.h"
#include "properties/formula/vformulaeditbrowser.h"
#include "properties/values/vcdlgconfigserialport.h"
#include "properties/values/vceditbrowsercolor.h"
#include "properties/values/vceditbrowseridiomas.h"
#include "properties/values/vceditbrowserreffont.h"
#include "properties/values/vceditbrowserserialport.h"
#include "shell/browsers/vceditbrowserestilos.h"
#include "shell/browsers/vceditbrowserstringlist.h"
#include "shell/browsers/vfilepatheditbrowser.h"
#include "shell/itemviews/vccomboletras.h"
#include "shell/itemviews/vccombotree.h"
#include "shell/itemviews/vcmodelindex.h"
#include "shell/itemviews/vctreeview.h"
#include "valorpropiedad.h"
#include "vcmapdelegate.h"
#include "vcmapitemspropiedadmodel.h"
#include <QHeaderView>
#include <QtAlgorithms>
#include <map>

VCCeldaPropiedad::VCCeldaPropiedad(QModelIndex const &index)
{
    const VCModelIndexSource origen(index);
    auto const *pModel = qobject_cast<VCMapModel const *>(origen.model());
    const int nTipo = pModel ? pModel->GetTipoDato(origen) : VCMapModel::eSinDato;
    pObjeto = nTipo == VCMapModel::eSinDato ? nullptr : pModel->GetMapObjeto(origen);
    if (!pObjeto)
        return;
    if (nTipo == VCMapModel::ePropiedadComun) {
        eComun = pModel->GetPropiedadComun(origen);
        eDato = eDeclarado = GetTipoDeDatoComun(eComun);
        return;
    }
    nFila = pModel->GetPropiedadMapInfo(origen);
    eDeclarado = VCMapObjeto::GetTipoDeDatoPropiedad(pObjeto->GetTipo(), nFila);
    eDato = pObjeto->ResuelveTipoDeDatoPropiedad(nFila);
    eEditor = pObjeto->ResuelveTipoEditorPropiedad(nFila);
}

namespace {

using Celda = VCCeldaPropiedad const &;

VCEnumList GetElecciones(Celda celda)
{
    VCEnumList elecciones;
    if (celda.eComun != VCMapObjeto::TablaAsociada) {
        celda.pObjeto->GetItemsPropiedad(celda.nFila, elecciones);
        return elecciones;
    }
    if (celda.pObjeto->PermiteTablaVacia())
        elecciones.addItemNinguna(QVariant::fromValue(VCIdentificadorRef()));
    AddItemsObjetosCaja(celda.pObjeto, EMITipoMapObjeto::Tabla, elecciones, {}, false);
    return elecciones;
}

VCMapObjeto const *GetTablaCelda(Celda celda)
{
    return VCFilaObjeto(celda.pObjeto, celda.nFila).Tabla();
}

bool EsInstruccionDe(Celda celda, std::initializer_list<EMIComandoInstruccion> comandos)
{
    return celda.pObjeto->GetTipo() == EMITipoMapObjeto::Instruccion
        && std::count(comandos.begin(), comandos.end(), GetComandoInstruccion(celda.pObjeto));
}

template <typename Editor> Editor *creaSimple(QWidget *pParent, Celda)
{
    return new Editor(pParent);
}

// --- Lines and numbers ---------------------------------------------------------------------------------------------------

QLineEdit *creaLineEdit(QWidget *pParent, Celda)
{
    auto *pLinea = new QLineEdit(pParent);
    pLinea->setMaxLength(INT_MAX);                           // or a long text would be cut, and stored like that
    return pLinea;
}

template <typename Linea> void SetEditorDataTexto(Linea *pLinea, Celda celda, QVariant const &valor)
{
    pLinea->setText(VariantToStringVariable(valor, celda.eDato));
}

template <int nMinimo, int nMaximo> QSpinBox *creaSpinBox(QWidget *pParent, Celda)
{
    auto *pNumero = new VEditorEntero(pParent);
    pNumero->setRange(nMinimo, nMaximo);
    return pNumero;
}

QDoubleSpinBox *creaDoubleSpinBox(QWidget *pParent, Celda celda)
{
    constexpr double dLimite = 9223372036854775808.0;
    const bool bReal = celda.eDato == EMITipoDeDato::Real;
    auto *pNumero = new VEditorReal(pParent);
    pNumero->setDecimals(bReal ? 6 : 0);
    pNumero->setRange(bReal ? -dLimite : 0, bReal ? dLimite : UINT_MAX);
    return pNumero;
}

template <typename Numero> void SetEditorDataNumero(Numero *pNumero, Celda, QVariant const &valor)
{
    pNumero->setValue(valor.value<decltype(pNumero->value())>());
}

template <typename Valor, typename Numero> QVariant GetEditorDataNumero(Numero *pNumero)
{
    pNumero->interpretText();
    return Valor(pNumero->value());
}

// --- Choices -------------------------------------------------------------------------------------------------------------

QComboBox *creaComboBox(QWidget *pParent, Celda celda)
{
    auto *pCombo = new VCComboLetras(pParent);
    pCombo->setEditable(celda.eEditor == EMITipoEditor::IdentificadorLibre);
    if (pCombo->isEditable())
        pCombo->setCompleter(nullptr);                           // would complete a new name to an old one
    pCombo->setInsertPolicy(QComboBox::NoInsert);
    pCombo->setSizeAdjustPolicy(QComboBox::AdjustToMinimumContentsLengthWithIcon);       // doesn't measure the entries
    pCombo->setMaxVisibleItems(20);
    return pCombo;
}

void RellenaCombo(QComboBox *pCombo, VCEnumList const &elecciones, Celda celda, QVariant const &valor)
{
    pCombo->clear();
    pCombo->addItems(elecciones.m_aszTextos);
    int nActual = -1;
    for (int n = 0; n < elecciones.m_aValores.size(); n++) {
        pCombo->setItemData(n, elecciones.m_aValores.at(n));
        if (SonDatosIguales(elecciones.m_aValores.at(n), valor, celda.eDato))
            nActual = n;
    }
    pCombo->setCurrentIndex(nActual);
    if (nActual < 0 && pCombo->isEditable())
        pCombo->setEditText(VariantToStringVariable(valor, celda.eDato));
}

// Adds a tool tip to each event: the parameters that its handler finds in EVENT_PARAMS, with their numbers.
void ExplicaEventos(QComboBox *pCombo)
{
    for (int n = 0; n < pCombo->count(); n++) {
        const QStringList aszParametros = GetParametrosSignalEventoConnect(EMISignalEventoConnect(pCombo->itemData(n).toInt()));
        QString szAyuda;
        for (int nParametro = 0; nParametro < aszParametros.size(); nParametro++)
            szAyuda += QStringLiteral("\n%1: %2").arg(nParametro + 1).arg(aszParametros.at(nParametro));
        if (!szAyuda.isEmpty())
            pCombo->setItemData(n, QString(QLatin1String("EVENT_PARAMS") + szAyuda), Qt::ToolTipRole);
    }
}

void SetEditorDataCombo(QComboBox *pCombo, Celda celda, QVariant const &valor)
{
    RellenaCombo(pCombo, GetElecciones(celda), celda, valor);
    if (celda.pObjeto->GetTipo() == EMITipoMapObjeto::EventoConnect && celda.eEditor == EMITipoEditor::Enumeracion)
        ExplicaEventos(pCombo);
}

void SetEditorDataLogico(QComboBox *pCombo, Celda celda, QVariant const &valor)
{
    VCEnumList elecciones;
    elecciones.addItem(VCMapDelegate::tr("Falso"), 0);
    elecciones.addItem(VCMapDelegate::tr("Verdadero"), 1);
    RellenaCombo(pCombo, elecciones, celda, valor);
}

QVariant GetEditorDataCombo(QComboBox *pCombo)
{
    if (pCombo->isEditable() && (pCombo->currentIndex() < 0 || pCombo->currentText() != pCombo->itemText(pCombo->currentIndex())))
        return QVariant::fromValue(VCIdentificadorPrimario(pCombo->currentText()));
    return pCombo->currentData();
}

// --- Trees ---------------------------------------------------------------------------------------------------------------

template <typename Modelo> VCComboTree *creaComboTree(QWidget *pParent, Celda celda)
{
    auto *pCombo = new VCComboTree(pParent);
    pCombo->setSizeAdjustPolicy(QComboBox::AdjustToMinimumContentsLengthWithIcon);
    pCombo->setModel(new Modelo(pCombo));
    pCombo->parentsSelectable = celda.eEditor == EMITipoEditor::ArbolCampos;
    pCombo->treeView->setRootIsDecorated(celda.eDato != EMITipoDeDato::IdentificadorTotal);
    pCombo->treeView->setUniformRowHeights(true);
    pCombo->treeView->setMinimumSize(pCombo->fontMetrics().averageCharWidth() * 52, pCombo->fontMetrics().height() * 18);
    pCombo->treeView->header()->setSectionResizeMode(0, QHeaderView::ResizeToContents);
    return pCombo;
}

void EligeNodo(VCComboTree *pCombo, QModelIndex const &nodo)
{
    pCombo->chosenIndex = nodo;
    pCombo->expandRootsOnPopup = true;
    pCombo->treeView->setCurrentIndex(nodo);
    pCombo->treeView->scrollTo(nodo);
    pCombo->update();
}

void SetEditorDataComboTree(VCComboTree *pCombo, Celda celda, QVariant const &valor)
{
    if (auto *pModel = qobject_cast<VCMapItemsPropiedadModel *>(pCombo->model())) {
        pModel->SetMapObjeto(celda.pObjeto, celda.nFila, true);
        EligeNodo(pCombo, pModel->GetIndex(valor.value<VCIdentificadorTotal>().GetMapObjeto()));
    }
}

void SetEditorDataComboFieldTree(VCComboTree *pCombo, Celda celda, QVariant const &valor)
{
    auto *pModel = qobject_cast<VCCamposTreeModel *>(pCombo->model());
    if (!pModel)
        return;
    VCMapObjeto const *pTabla = GetTablaCelda(celda);
    const bool bDibujos = pTabla && celda.eEditor == EMITipoEditor::ArbolCamposObjeto;
    pModel->setMapTabla(pTabla, true, bDibujos, bDibujos ? uint(VCFiltroSubObjetos::Dibujo) : 0);
    QModelIndex hallado;
    pModel->GetIndexFromFormula(valor.value<VCFormula>(), hallado);
    EligeNodo(pCombo, hallado);
}

QVariant GetEditorDataComboTree(VCComboTree *pCombo)
{
    const QModelIndex nodo = pCombo->chosenIndex;
    if (auto const *pCampos = qobject_cast<VCCamposTreeModel const *>(nodo.model()))
        return QVariant::fromValue(VCFormula(QString::fromLatin1(pCampos->getIdCampo(nodo, true))));
    if (auto const *pObjetos = qobject_cast<VCMapItemsPropiedadModel const *>(nodo.model()))
        return QVariant::fromValue(pObjetos->GetObjeto(nodo) ? GetIdTotal(pObjetos->GetObjeto(nodo)) : VCIdentificadorTotal());
    return QVariant();
}

// --- Flags ---------------------------------------------------------------------------------------------------------------

uint GetEstilosDeControl(EMITipoControl eTipo)
{
    using C = EMITipoControl;
    constexpr quint64 nConRetardo = Mascara(C::EdicionAlfabetica, C::EdicionNumerica, C::Calendario, C::Deslizador, C::Dial,
        C::CajaDeTexto, C::EdicionFechaHora, C::EdicionFecha, C::EdicionHora, C::CajaDeTextoEnriquecido, C::Rueda,
        C::EdicionFormula, C::EdicionSendaDeFichero, C::EdicionSendaDeDirectorio, C::DataCatcherEdit);
    if (eTipo == C::MenuArbolado)
        return VCMapObjeto::SimpleClick | VCMapObjeto::SoloUnaRama;
    return EnMascara(int(eTipo), nConRetardo) ? VCMapObjeto::RetardoValueChanged : 0;
}

// Returns the styles that this object can have in addition to those of its kind.
uint GetEstilosPropios(VCMapObjeto const *pObjeto)
{
    const auto conScript = [](int nLenguaje) { return nLenguaje == VCFormula::eJavaScript ? VCMapObjeto::PuntoInterrupcion : 0; };
    switch (pObjeto->GetTipo()) {
    case EMITipoMapObjeto::EventoSlot: return conScript(GetLenguajeEventoSlot(pObjeto));
    case EMITipoMapObjeto::Proceso: return conScript(GetLenguajeProceso(pObjeto));
    case EMITipoMapObjeto::Control: return GetEstilosDeControl(GetTipoControl(pObjeto));
    default: return 0;
    }
}

void SetEditorDataEstilos(VCEditBrowserEstilos *pEditor, Celda celda, QVariant const &valor)
{
    QStringList nombres;
    VCMapObjeto::GetDescripcionesEstilos(nombres);
    pEditor->setEstilos(valor.toUInt(), nombres, celda.pObjeto->GetEstiloMask() | GetEstilosPropios(celda.pObjeto));
}

void SetEditorDataComboEstilos(VCEditBrowserEstilos *pEditor, Celda celda, QVariant const &valor)
{
    const VCEnumList elecciones = GetElecciones(celda);
    QStringList nombres = QVector<QString>(32).toList();
    uint nOfrecidos = 0;
    for (int n = 0; n < elecciones.m_aValores.size(); n++) {
        if (const uint nBits = elecciones.m_aValores.at(n).toUInt()) {
            nombres[int(qCountTrailingZeroBits(nBits))] = elecciones.m_aszTextos.at(n);
            nOfrecidos |= 1u << qCountTrailingZeroBits(nBits);
        }
    }
    pEditor->setEstilos(valor.toUInt(), nombres, nOfrecidos);
}

// --- Formulas ------------------------------------------------------------------------------------------------------------

void SetEditorDataFormula(VFormulaEditBrowser *pEditor, Celda celda, QVariant const &valor)
{
    pEditor->m_pMapObjeto = celda.pObjeto;
    pEditor->m_pMapTabla = GetTablaCelda(celda);
    pEditor->m_bFichasExtension = celda.eEditor != EMITipoEditor::FormulaSinExtension;
    pEditor->setFormula(valor.value<VCFormula>());
}

void SetOrigenFormulas(VCEditBrowserFormulas *pEditor, Celda celda)
{
    pEditor->m_szTitulo = VCMapDelegate::tr("Resolución por fórmulas");
    pEditor->m_pMapObjeto = celda.pObjeto;
    pEditor->m_pMapTabla = GetTablaCelda(celda);
}

void SetEditorDataFormulaList(VCEditBrowserFormulaList *pEditor, Celda celda, QVariant const &valor)
{
    SetOrigenFormulas(pEditor, celda);
    pEditor->m_aszNombres = GetElecciones(celda).m_aszTextos;
    pEditor->m_aFormulas = valor.value<VCListaFormulas>();
    pEditor->ActualizaLineEdit();
}

void SetEditorDataFormulaIdentificadorList(VCEditBrowserFormulaIdentificadorList *pEditor, Celda celda, QVariant const &valor)
{
    SetOrigenFormulas(pEditor, celda);
    pEditor->m_candidatos = GetElecciones(celda);
    VCListaIdFormulas &pares = pEditor->m_aPares = valor.value<VCListaIdFormulas>();
    const bool bPorPosicion = !pares.isEmpty() && pares.first().first.IsEmpty();         // older boxes have no identifiers
    for (int n = 0; bPorPosicion && n < qMin(pares.size(), pEditor->m_candidatos.m_aValores.size()); n++)
        pares[n].first = pEditor->m_candidatos.m_aValores.at(n).value<VCIdentificadorPrimario>();
    pEditor->ActualizaLineEdit();
}

// --- Other browse fields -------------------------------------------------------------------------------------------------

void SetEditorDataIdiomas(VCEditBrowserIdiomas *pEditor, Celda celda, QVariant const &valor)
{
    if (VCMapCaja const *pCaja = celda.pObjeto->GetCaja())
        pEditor->setIdiomas(pCaja);
    pEditor->setStringsMapIdiomas(valor.value<VCStringsMapIdiomas>());
}

void SetEditorDataStringList(VCEditBrowserStringList *pEditor, Celda, QVariant const &valor)
{
    pEditor->setStringList(valor.toStringList());
}

void SetEditorDataColor(VCEditBrowserColor *pEditor, Celda celda, QVariant const &valor)
{
    pEditor->m_paletas.m_mapPaletas.clear();
    if (VCMapCaja const *pCaja = celda.pObjeto->GetCaja())
        pCaja->CargaGestorAllPaletasUid(pEditor->m_paletas);
    pEditor->SetColor(valor.value<VCColor>());
}

VCEditBrowserRefFont *creaEditBrowserFont(QWidget *pParent, Celda celda)
{
    return new VCEditBrowserRefFont(pParent, celda.pObjeto->GetCaja());
}

void SetEditorDataFont(VCEditBrowserRefFont *pEditor, Celda, QVariant const &valor)
{
    pEditor->SetFont(valor.value<VCFont>());
}

void SetEditorDataIdCompuestoControl(VCEditBrowserControles *pEditor, Celda celda, QVariant const &valor)
{
    using C = EMIComandoInstruccion;
    pEditor->m_pMapFormulario = celda.pObjeto->GetObjetoPrincipal();
    pEditor->m_bColumnasRejilla = celda.pObjeto->GetTipo() == EMITipoMapObjeto::EventoConnect
        || EsInstruccionDe(celda, {C::InterfazEstablecerFoco});
    pEditor->m_bSoloContenedores = EsInstruccionDe(celda, {C::InterfazRecalcular, C::InterfazProcesar, C::InterfazFormularioAlta,
        C::InterfazFormularioBaja, C::InterfazFormularioModificacion, C::InterfazObtenerMultiSeleccion,
        C::InterfazLimpiarMultiSeleccion, C::InterfazAddFichaMultiSeleccion, C::InterfazQuitarFichaMultiSeleccion,
        C::InterfazCambiarVistaAlternador, C::InterfazObtenerFichaEdicionRejilla});
    pEditor->SetID(valor.toString());
}

VCEditBrowserScriptFilePath *creaEditBrowserScriptFilePath(QWidget *pParent, Celda celda)
{
    return new VCEditBrowserScriptFilePath(celda.pObjeto->GetCaja(), pParent);
}

void SetEditorDataScriptFilePath(VCEditBrowserScriptFilePath *pEditor, Celda, QVariant const &valor)
{
    pEditor->SetPath(valor.toString());
}

void SetEditorDataSerialPort(VCEditBrowserSerialPort *pEditor, Celda celda, QVariant const &valor)
{
    const bool bWindows = celda.eEditor == EMITipoEditor::SerieWindows;
    pEditor->m_nPlataforma = bWindows ? VCDlgConfigSerialPort::eWindows : VCDlgConfigSerialPort::ePosix;
    pEditor->Init(celda.pObjeto, valor.toString());
}

void SetEditorDataPlataformaSO(VCEditBrowserPlataformasSos *pEditor, Celda, QVariant const &valor)
{
    pEditor->setEso(VSysInfo::ePlatformSO(valor.toInt()));
}

VFilePathEditBrowser *creaEditBrowserFile(QWidget *pParent, Celda celda)
{
    return new VFilePathEditBrowser(pParent, false, celda.eEditor == EMITipoEditor::Carpeta);
}

// --- The table -----------------------------------------------------------------------------------------------------------

enum EConfirma { eAlCerrar, eAlTerminar };

// lee reads the editor: a member function, a data member, or a function that gets the editor.
template <typename Editor, typename Lee>
VCEditorPropiedad FilaEditor(Editor *(*crea)(QWidget *, Celda), void (*llena)(Editor *, Celda, QVariant const &), Lee lee,
                             EConfirma eConfirma = eAlCerrar)
{
    return {&Editor::staticMetaObject, crea,
            [llena](QWidget *pEditor, Celda celda, QVariant const &valor) { llena(static_cast<Editor *>(pEditor), celda, valor); },
            [lee](QWidget *pEditor) { return QVariant::fromValue(std::invoke(lee, static_cast<Editor *>(pEditor))); },
            eConfirma == eAlTerminar};
}

template <typename Editor, typename Lee>
VCEditorPropiedad FilaEditor(void (*llena)(Editor *, Celda, QVariant const &), Lee lee, EConfirma eConfirma = eAlCerrar)
{
    return FilaEditor(creaSimple<Editor>, llena, lee, eConfirma);
}

template <int nMinimo, int nMaximo> VCEditorPropiedad FilaEntero()
{
    return FilaEditor(creaSpinBox<nMinimo, nMaximo>, SetEditorDataNumero<QSpinBox>, GetEditorDataNumero<int, QSpinBox>);
}

template <typename Valor> VCEditorPropiedad FilaDecimal()
{
    return FilaEditor(creaDoubleSpinBox, SetEditorDataNumero<QDoubleSpinBox>, GetEditorDataNumero<Valor, QDoubleSpinBox>);
}

struct TablaEditoresPropiedad
{
    using D = EMITipoDeDato;
    using E = EMITipoEditor;
    using Fila = const VCEditorPropiedad;

    // Rows that are used more than once.
    Fila eleccion = FilaEditor(creaComboBox, SetEditorDataCombo, GetEditorDataCombo);
    Fila campos = FilaEditor(creaComboTree<VCCamposTreeModel>, SetEditorDataComboFieldTree, GetEditorDataComboTree);
    Fila formula = FilaEditor(SetEditorDataFormula, [](VFormulaEditBrowser *p) { return VCFormula(p->getFormula()); });
    Fila serie = FilaEditor(SetEditorDataSerialPort, &VCEditBrowserSerialPort::m_szConfiguracion);
    Fila senda = FilaEditor(creaEditBrowserFile, SetEditorDataTexto<VFilePathEditBrowser>, &VLineEditBrowser::text);

    // The editors of other common properties depend on their type.
    const std::map<EPropiedadComun, Fila> comunes = {
        {VCMapObjeto::Identificador, FilaEditor(creaLineEdit, SetEditorDataTexto<QLineEdit>,
                                                [](QLineEdit *p) { return VCIdentificadorPrimario(p->text()); })},
        {VCMapObjeto::Estilos, FilaEditor(SetEditorDataEstilos, &VCEditBrowserEstilos::getEstilos, eAlTerminar)},
    };

    const std::map<E, Fila> porEditor = {
        {E::Enumeracion, eleccion},
        {E::IdentificadorLibre, eleccion},
        {E::ArbolCampos, campos},
        {E::ArbolCamposObjeto, campos},
        {E::EleccionTextos, eleccion},
        {E::SerieWindows, serie},
        {E::SeriePosix, serie},
        {E::Plataforma, FilaEditor(SetEditorDataPlataformaSO, [](VCEditBrowserPlataformasSos *p) { return int(p->m_eSO); })},
        {E::Fichero, senda},
        {E::Carpeta, senda},
        {E::Indicadores, FilaEditor(SetEditorDataComboEstilos, &VCEditBrowserEstilos::getEstilos, eAlTerminar)},
        {E::FormulaSinExtension, formula},
    };

    const std::map<D, Fila> porDato = {
        {D::Identificador, eleccion},
        {D::Referencia, eleccion},
        {D::IdentificadorTotal, FilaEditor(creaComboTree<VCMapItemsPropiedadModel>, SetEditorDataComboTree, GetEditorDataComboTree)},
        {D::TextoIdiomas, FilaEditor(SetEditorDataIdiomas, &VCEditBrowserIdiomas::getStringsMapIdiomas)},
        {D::Texto, FilaEditor(creaLineEdit, SetEditorDataTexto<QLineEdit>, &QLineEdit::text)},
        {D::ListaTextos, FilaEditor(SetEditorDataStringList, &VCEditBrowserStringList::getStringList, eAlTerminar)},
        {D::Formula, formula},
        {D::ListaFormulas, FilaEditor(SetEditorDataFormulaList, &VCEditBrowserFormulaList::m_aFormulas)},
        {D::Logico, FilaEditor(creaComboBox, SetEditorDataLogico, GetEditorDataCombo)},
        {D::Real, FilaDecimal<double>()},
        {D::Entero8, FilaEntero<-127, 127>()},
        {D::Natural8, FilaEntero<0, 255>()},
        {D::Entero16, FilaEntero<-32767, 32767>()},
        {D::Natural16, FilaEntero<0, 65535>()},
        {D::Entero32, FilaEntero<-INT_MAX, INT_MAX>()},
        {D::Natural32, FilaDecimal<uint>()},
        {D::Color, FilaEditor(SetEditorDataColor, &VCEditBrowserColor::GetColor, eAlTerminar)},
        {D::Fuente, FilaEditor(creaEditBrowserFont, SetEditorDataFont, &VCEditBrowserRefFont::GetFont, eAlTerminar)},
        {D::SendaControl, FilaEditor(SetEditorDataIdCompuestoControl, &VLineEditBrowser::text)},
        {D::SendaScript, FilaEditor(creaEditBrowserScriptFilePath, SetEditorDataScriptFilePath, &VCEditBrowserScriptFilePath::m_szPath)},
        {D::ListaIdFormulas, FilaEditor(SetEditorDataFormulaIdentificadorList, &VCEditBrowserFormulaIdentificadorList::m_aPares)},
    };
};

}

VCEditorPropiedad const *GetEditorPropiedad(VCCeldaPropiedad const &celda)
{
    static const TablaEditoresPropiedad tabla;
    const auto busca = [](auto const &filas, auto clave) {
        const auto it = filas.find(clave);
        return it == filas.end() ? nullptr : &it->second;
    };
    if (VCEditorPropiedad const *pComun = busca(tabla.comunes, celda.eComun))
        return pComun;
    return celda.eEditor == EMITipoEditor::PorTipo ? busca(tabla.porDato, celda.eDato) : busca(tabla.porEditor, celda.eEditor);
}
