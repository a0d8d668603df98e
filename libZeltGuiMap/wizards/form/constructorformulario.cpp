/*
 * Builds a form from a request: blocks of fields in one of several arrangements, an optional group
 * of buttons and, if wanted, the layouts around them. A Bloque creates its controls at once,
 * relative to its own corner, and so finds out its size. Constructor then arranges just the
 * rectangles of the blocks, and Coloca() finally moves the controls to them. Layouts and controls
 * are tied together by their rectangles and their order in the form, so sizes must be final before
 * the layouts are sorted. CreaControlesDeCampo() uses a single block to add one field to an
 * existing form.
 */
#include "constructorformulario.h"
#include "boxes/registry/vcmapestibador.h"
#include "boxes/vcmapcaja.h"
#include "catalogue/dictionary/campo.h"
#include "catalogue/dictionary/tabla.h"
#include "catalogue/dictionary/tablaestatica.h"
#include "catalogue/forms/fichaextension.h"
#include "catalogue/forms/formulario.h"
#include "catalogue/reglas.h"
#include "model/values/vcfont.h"
#include "model/vcmapobjdetabla.h"
#include <QApplication>
#include <QFontMetrics>

namespace ConstructorFormulario {
namespace {

using namespace PlantillasFormulario;
using K = EMITipoControl;
using Redimension = EMITipoRedimensionEnLayoutControl;

constexpr int Hueco = 9;                                 // pixels between controls, blocks and buttons, and around them
constexpr int AltoFila = 24;

// Measures with the application's font, whatever font the control has.
int AnchoDeTexto(QString const &szTexto)
{
    return QFontMetrics(QApplication::font()).size(Qt::TextSingleLine, szTexto).width();
}

// Sets the identifier without searching for references: there can't be any to a new control.
VCMapObjeto *NuevoControl(VCMapObjeto *pFormulario, K eTipo, QByteArray const &baID, QRect const &rect)
{
    VCMapObjeto *pControl = pFormulario->NewObjeto(EMITipoMapObjeto::Control);
    SetTipoControl(pControl, eTipo);
    if (!baID.isEmpty())
        pControl->SetIdentificadorOnly(VCIdentificadorPrimario(baID), true);
    SetRectControl(pControl, rect);
    return pControl;
}

VCMapObjeto *NuevoLayout(VCMapObjeto *pFormulario, EMITipoLayout eTipo, QRect const &rect, QByteArray const &baID = QByteArray())
{
    VCMapObjeto *pLayout = NuevoControl(pFormulario, K::Layout, baID, rect);
    SetTipoLayoutControl(pLayout, eTipo);
    return pLayout;
}

// Gives low controls the height of a row and centres their text. Otherwise edits would cut off their text, and labels
// would be higher than the text beside them.
void DaAltoDeFila(VCMapObjeto *pControl)
{
    // A control 18 pixels high becomes 24 high, while one of 30 stays as it is, with its
    // alignment.
    if (GetAltoControl(pControl) > AltoFila)
        return;
    SetAltoControl(pControl, AltoFila);
    SetAlineamientoVerticalControl(pControl, EMIAlineacionVerticalGeneric::Centrado);
}

// --- A block. Its controls are placed relative to its corner -----------------------------------------------------------

class Bloque
{
public:
    // nAnchoEtiquetas: minimum width of the labels.
    Bloque(VCMapObjeto *pFormulario, tagInfoBloque const &info, bool bLayouts, int nAnchoEtiquetas = -1);

    // Only labels above their controls need the vertical arrangement. The other distributions give
    // rows with a column of labels, which a grid keeps aligned.
    bool AlLado() const { return m_info.nDistribucion != eEtiquetaEncima; }
    EMITipoLayout GetTipoLayout() const { return AlLado() ? EMITipoLayout::Grid : EMITipoLayout::Vertical; }
    void Coloca() const;                                 // moves the controls to m_rect

    // Begins at (0, 0) while the controls are created. Constructor later moves it and may enlarge
    // it; the controls follow in Coloca().
    QRect m_rect {0, 0, 0, 0};
    // Also contains layouts around several blocks, which Agrupa() adds so that they move with this
    // block.
    QList<VCMapObjeto *> m_controles;

private:
    void AddCampo(tagInfoBloqueCampoControl const &campo);
    void AddEnlace(tagInfoBloqueCampoControl const &campo);
    VCMapObjeto *Add(K eTipo, VCMapObjeto const *pCampo, QByteArray const &baSenda, bool bEstirable);
    void Abarca(QRect const &rect);

    VCMapObjeto *m_pFormulario;
    tagInfoBloque m_info;
    bool m_bLayouts;
    // -1: no label has a name.
    int m_nAnchoEtiquetas;
    QPoint m_cursor;                                     // place of the next control
    // The controls that Coloca() widens up to the right edge if the block is to be stretched.
    QList<VCMapObjeto *> m_estirables;
};

// Returns the width of the longest label; -1 if no field has a name.
int GetAnchoEtiquetas(VCMapObjeto const *pFormulario, QList<tagInfoBloqueCampoControl> const &campos)
{
    int nAncho = -1;
    for (tagInfoBloqueCampoControl const &campo : campos) {
        // A label may show the name of another field than the one being edited, so that name is
        // measured. The field's own name is used if the formula leads to none.
        const VCFormula etiqueta = FormulaDeEtiqueta(VCFormula(QString::fromLatin1(campo.idCampo)), campo.pCampo);
        VCMapObjeto const *pRotulado = GetMapCampoFormula(etiqueta, GetTablaAsociada(pFormulario));
        const QString szNombre = (pRotulado ? pRotulado : campo.pCampo)->GetNombres().GetLongestString();
        if (!szNombre.isEmpty())
            nAncho = qMax(nAncho, AnchoDeTexto(szNombre));
    }
    return nAncho;
}

Bloque::Bloque(VCMapObjeto *pFormulario, tagInfoBloque const &info, bool bLayouts, int nAnchoEtiquetas)
    : m_pFormulario(pFormulario), m_info(info), m_bLayouts(bLayouts), m_nAnchoEtiquetas(nAnchoEtiquetas)
{
    // The caller's minimum can only widen the column. Labels above their controls need no common
    // width.
    if (AlLado())
        m_nAnchoEtiquetas = qMax(m_nAnchoEtiquetas, GetAnchoEtiquetas(pFormulario, info.aCampos));
    for (tagInfoBloqueCampoControl const &campo : info.aCampos) {
        // Index of the field's first control, normally its label. If the template creates no
        // controls, the index is out of range and the cursor stays where it is.
        const int nPrimero = m_controles.size();
        AddCampo(campo);
        if (m_controles.size() == nPrimero)
            continue;
        // Starts the next row at the left again. After a control at y = 0 with a height of 24, the
        // row begins at 0 + 24 + 9 = 33. The last control decides, so a layout around several
        // controls must be appended last.
        m_cursor = QPoint(0, GetYControl(m_controles.last()) + GetAltoControl(m_controles.last()) + Hueco);
        if (GetAltoControl(m_controles.last()) > 2 * AltoFila)               // labels of pictures and text boxes are at the top
            SetAlineamientoVerticalControl(m_controles.at(nPrimero), EMIAlineacionVerticalGeneric::Arriba);
    }
}

void Bloque::Abarca(QRect const &rect)
{
    // Measures from the block's corner, not from that of rect, and never shrinks. A control at x =
    // 89 with a width of 140 makes the block at least 229 wide.
    m_rect.setSize(m_rect.size().expandedTo(QSize(rect.x() + rect.width(), rect.y() + rect.height())));
}

VCMapObjeto *Bloque::Add(K eTipo, VCMapObjeto const *pCampo, QByteArray const &baSenda, bool bEstirable)
{
    VCMapObjeto *pControl = NewMapControlDeCampo(m_pFormulario, eTipo, pCampo, baSenda, m_cursor.x(), m_cursor.y(), m_nAnchoEtiquetas);
    // A label above its control keeps its natural height, so that it stays close to it. This must
    // come before rect is read, as it can change the height.
    if (AlLado() || eTipo != K::NombreDeCampo)
        DaAltoDeFila(pControl);
    const QRect rect = GetRectControl(pControl);
    if (eTipo == K::NombreDeCampo && m_info.nDistribucion == eEtiquetaDerecha)
        SetAlineamientoHorizontalControl(pControl, EMIAlineacionHorizontalGeneric::Derecha);
    // Moves on to the right by the width and a gap. After a label above its control it moves down
    // instead, without a gap.
    m_cursor += AlLado() || eTipo != K::NombreDeCampo ? QPoint(rect.width() + Hueco, 0) : QPoint(0, rect.height());
    m_controles.append(pControl);
    if (bEstirable)
        m_estirables.append(pControl);
    Abarca(rect);
    return pControl;
}

// A grid layout finds its columns from the controls' rectangles. A control that covers both labels and edits would merge
// their columns, so controls without a label begin where the edits do.
void Bloque::AddCampo(tagInfoBloqueCampoControl const &campo)
{
    const QList<K> tipos = GetTiposPlantillaControles(campo.nPlantilla);
    const bool bEnGrid = AlLado() && m_bLayouts;
    // The templates from this value on are for links, whose controls depend on the linked table.
    if (campo.nPlantilla >= eNombreMaestro)
        return AddEnlace(campo);
    // With labels 80 wide, the control begins at 80 + 9 = 89. If no label has a name, 100 is taken
    // as the width, which gives 109.
    if (bEnGrid && !tipos.isEmpty() && tipos.first() != K::NombreDeCampo)
        m_cursor.setX((m_nAnchoEtiquetas < 0 ? 100 : m_nAnchoEtiquetas) + Hueco);
    // The last control of a field takes the remaining width. A label alone in a grid doesn't,
    // because it would extend over the column of the edits.
    for (const K eTipo : tipos)
        Add(eTipo, campo.pCampo, campo.idCampo, eTipo == tipos.last() && !(bEnGrid && eTipo == K::NombreDeCampo));
}

void Bloque::AddEnlace(tagInfoBloqueCampoControl const &campo)
{
    Add(K::NombreDeCampo, campo.pCampo, campo.idCampo, false);
    // A combo box can only set a link of the form's own table. For links of other tables the name is shown.
    const QByteArray baNombre = campo.nPlantilla == eIdEstatica ? campo.idCampo + '.' + GetIdentificadorCampoNombreTablaEstatica().GetBytes()
                                                                : campo.idCampo;
    // More than one dot means that the path leads through another table. If the name's identifier
    // is X, "PAIS" becomes "PAIS.X" and gets a combo box, but "CLI.PAIS" becomes "CLI.PAIS.X" and
    // is shown as text.
    if ((campo.nPlantilla == eIdEstatica || campo.nPlantilla == eNombreEstatica) && baNombre.count('.') > 1) {
        Add(K::EdicionAlfabetica, campo.pCampo, baNombre, true);
        return;
    }
    if (campo.nPlantilla == eNombreEstatica || campo.nPlantilla == eIconoEstatica) {
        Add(campo.nPlantilla == eNombreEstatica ? K::ComboBox : K::ObjetoDibujo, campo.pCampo, campo.idCampo, true);
        return;
    }
    if (campo.nPlantilla == eIdEstatica) {
        VCMapObjeto *pCombo = Add(K::ComboBox, campo.pCampo, campo.idCampo, false);
        // Twenty digits wide in the combo box's own font. At 7 pixels per digit that is 140, and
        // the block also reserves 9 + 140 to the right of it. Add() has already counted the old
        // width, hence the second call of Abarca().
        const int nAncho = 20 * QFontMetrics(GetFuenteControl(pCombo).getFont()).horizontalAdvance(QLatin1Char('0'));
        SetAnchoControl(pCombo, nAncho);
        return Abarca(GetRectControl(pCombo).adjusted(0, 0, Hueco + nAncho, 0));
    }
    // Only this template shows the code for typing as well as the name. With the others, pId stays
    // null and the visible field has to identify the master.
    VCMapObjeto *pId = campo.nPlantilla == eIdYNombreMaestro ? Add(K::EdicionAlfabetica, campo.pCampo, campo.idCampo, false) : nullptr;
    VCMapObjeto const *pMaestra = GetMapTablaEnlazada(campo.pCampo);
    VCMapObjeto const *pVisible = pMaestra ? GetCampoNombre(pMaestra) : nullptr;
    // After a typing error the field keeps its old master.
    if (pId)
        SetModoValidarEnlazadoControl(pId, EMIModoValidarEnlazado::PermitiendoVacio);
    // A master table without a name field is shown by its code, unless the code already has its
    // own control.
    if (pMaestra && !pVisible && !pId)
        pVisible = GetCampoCodigo(pMaestra);
    // Without a visible field, the label remains and, if there is one, the control for the code.
    if (!pVisible)
        return;
    VCMapObjeto *pNombre = Add(K::EdicionAlfabetica, pVisible, campo.idCampo + '.' + pVisible->GetIdentificador().GetBytes(), true);
    SetModoValidarEnlazadoControl(pNombre, EMIModoValidarEnlazado::PermitiendoVacio);
    SetAnchoEnLayoutControl(pNombre, Redimension::Proporcional);
    // The grid has one column for edits, so code and name are joined in a horizontal layout that
    // counts as one control. It is appended last because the constructor takes the height of the
    // row from the last control.
    if (pId && m_bLayouts) {
        m_controles.append(NuevoLayout(m_pFormulario, EMITipoLayout::Horizontal, GetRectControl(pId) | GetRectControl(pNombre)));
        m_estirables.append(m_controles.last());
    }
}

void Bloque::Coloca() const
{
    // Call it once only: a second call would move the controls again.
    for (VCMapObjeto *pControl : m_controles) {
        if (m_info.bEstirar && m_estirables.contains(pControl)) {
            // X is still relative to the block here, so this has to come before the move. In a
            // block 300 wide, a control at x = 89 gets a width of 211.
            SetAnchoControl(pControl, m_rect.width() - GetXControl(pControl));
            SetAnchoEnLayoutControl(pControl, Redimension::Proporcional);
            SetAlineamientoHorizontalControl(pControl, EMIAlineacionHorizontalGeneric::Izquierda);
        }
        SetRectControl(pControl, GetRectControl(pControl).translated(m_rect.topLeft()));
    }
}

// --- Arranging blocks side by side (o is horizontal) or one below the other (vertical) ----------------------------------

int Largo(QRect const &rect, Qt::Orientation o) { return o == Qt::Horizontal ? rect.width() : rect.height(); }
void PonLargo(QRect &rect, Qt::Orientation o, int n) { o == Qt::Horizontal ? rect.setWidth(n) : rect.setHeight(n); }
Qt::Orientation Otra(Qt::Orientation o) { return o == Qt::Horizontal ? Qt::Vertical : Qt::Horizontal; }

// Moves rect without changing its size. Horizontally, behind a block at x = 9 with a width of 200,
// it begins at 9 + 200 + 9 = 218.
void PonDetras(QRect &rect, QRect const &anterior, Qt::Orientation o)
{
    const int nAvance = Largo(anterior, o) + Hueco;
    rect.moveTopLeft(anterior.topLeft() + (o == Qt::Horizontal ? QPoint(nAvance, 0) : QPoint(0, nAvance)));
}

// Gives both the greater size across o and puts b behind a. Side by side, 200 x 100 and 150 x 120
// both become 120 high, and b begins 209 to the right of a.
void Empareja(QRect &a, QRect &b, Qt::Orientation o)
{
    const int nTraves = qMax(Largo(a, Otra(o)), Largo(b, Otra(o)));
    PonLargo(a, Otra(o), nTraves);
    PonLargo(b, Otra(o), nTraves);
    PonDetras(b, a, o);
}

// Arranges three blocks: a and b one behind the other in o, and solo beside the two, with the same length.
// bSoloPrimero: solo comes before them, otherwise behind them.
void EmparejaConOtro(QRect &a, QRect &b, QRect &solo, Qt::Orientation o, bool bSoloPrimero)
{
    // What solo is longer than the other two with their gap. With solo = 500, a = 200 and b = 150
    // it is 500 - 359 = 141, so a and b grow by 70 each, and a pixel is left over. With solo = 300
    // it is -59, and solo grows to 359.
    const int nSobra = Largo(solo, o) - (Largo(a, o) + Hueco + Largo(b, o));
    if (nSobra > 0) {
        PonLargo(a, o, Largo(a, o) + nSobra / 2);
        PonLargo(b, o, Largo(b, o) + nSobra / 2);
    } else {
        PonLargo(solo, o, Largo(solo, o) - nSobra);
    }
    // Must come before Empareja(), which places b relative to a. If solo comes last, it has to
    // wait, because its place depends on the size across o that Empareja() gives to a.
    if (bSoloPrimero)
        PonDetras(a, solo, Otra(o));
    Empareja(a, b, o);
    if (!bSoloPrimero)
        PonDetras(solo, a, Otra(o));
}

// --- The form ----------------------------------------------------------------------------------------------------------

class Constructor
{
public:
    Constructor(VCMapObjeto *pFormulario, Pedido const &pedido) : m_pFormulario(pFormulario), m_pedido(pedido) {}
    void Construye();

private:
    void CreaBloques();
    void OrdenaBloques();
    void Agrupa(EMITipoLayout eTipo, int nEnBloque, QRect const &rect);
    void CreaBotones();
    void ColocaBotones();
    QSize GetExtension() const;
    void PonLayoutFormulario(VCMapObjeto *pPrimerLayout);
    void OrdenaControles();

    VCMapObjeto *m_pFormulario;
    // A reference, so the request must exist for as long as this object.
    Pedido const &m_pedido;
    std::vector<Bloque> m_bloques;
    QList<VCMapObjeto *> m_botones;
    QRect m_rectBotones {0, 0, 0, 0};
};

void Constructor::Construye()
{
    // The order is fixed: the blocks have sizes once they are created, the buttons are placed by
    // the extent of the arranged blocks and may push them away, and only then are the controls
    // moved.
    CreaBloques();
    OrdenaBloques();
    if (!m_pedido.aBotones.isEmpty()) {
        CreaBotones();
        ColocaBotones();
    }
    VCMapObjeto *pPrimerLayout = nullptr;
    for (size_t i = 0; i < m_bloques.size(); i++) {
        m_bloques[i].Coloca();
        if (!m_pedido.bLayouts)
            continue;
        const QByteArray baID = "LAYOUT" + QByteArray::number(m_pedido.nPlantilla) + '_' + QByteArray::number(int(i));
        // Created after Coloca() and with the final rectangle. It isn't added to the block's
        // controls, so it must not be created earlier.
        VCMapObjeto *pLayout = NuevoLayout(m_pFormulario, m_bloques[i].GetTipoLayout(), m_bloques[i].m_rect, baID);
        pPrimerLayout = pPrimerLayout ? pPrimerLayout : pLayout;
    }
    // Without buttons their rectangle is empty: right() and bottom() are -1, so it adds nothing.
    // The extent is empty if there are neither blocks nor buttons, and the form then gets a fixed
    // size.
    const QSize extension = GetExtension().expandedTo(QSize(m_rectBotones.right() + 1, m_rectBotones.bottom() + 1));
    SetAnchoFormulario(m_pFormulario, extension.isEmpty() ? 500 : extension.width() + Hueco);
    SetAltoFormulario(m_pFormulario, extension.isEmpty() ? 300 : extension.height() + Hueco);
    // Needs the size of the form, which has just been set.
    if (m_pedido.bLayouts)
        PonLayoutFormulario(pPrimerLayout);
    OrdenaControles();
}

void Constructor::CreaBloques()
{
    const QSize vacio = m_pedido.nPlantilla == eUnBloque ? QSize(500, 300) : QSize(300, 200);
    for (int i = 0; i < GetNumBloquesPlantillaBloques(m_pedido.nPlantilla); i++) {
        // Blocks missing from the request are created empty and get a size of their own, so that
        // their place stays visible. The reference is valid only within this pass, because adding
        // another block may move the vector's contents.
        QRect &rect = m_bloques.emplace_back(m_pFormulario, m_pedido.aBloques.value(i), m_pedido.bLayouts).m_rect;
        rect = QRect(QPoint(Hueco, Hueco), rect.isEmpty() ? vacio : rect.size());
    }
}

// Creates a layout around several blocks. It is added to one of them, and moves with it.
void Constructor::Agrupa(EMITipoLayout eTipo, int nEnBloque, QRect const &rect)
{
    // The rectangle starts at (0, 0) because Coloca() adds the block's corner. Therefore nEnBloque
    // has to be the block at the top left of the group.
    if (m_pedido.bLayouts)
        m_bloques[size_t(nEnBloque)].m_controles.append(NuevoLayout(m_pFormulario, eTipo, QRect(QPoint(), rect.size())));
}

void Constructor::OrdenaBloques()
{
    const auto r = [this](int n) -> QRect & { return m_bloques[size_t(n)].m_rect; };
    switch (m_pedido.nPlantilla) {
    case eDosLadoALado:
        Empareja(r(0), r(1), Qt::Horizontal);
        return Agrupa(EMITipoLayout::Horizontal, 0, r(0) | r(1));
    case eDosApilados:
        // Needs no group, because the blocks are stacked by a vertical layout of the form or
        // around all blocks.
        return Empareja(r(0), r(1), Qt::Vertical);
    case eDosSobreUno:
        EmparejaConOtro(r(0), r(1), r(2), Qt::Horizontal, false);
        return Agrupa(EMITipoLayout::Horizontal, 0, r(0) | r(1));
    case eUnoSobreDos:
        EmparejaConOtro(r(1), r(2), r(0), Qt::Horizontal, true);
        return Agrupa(EMITipoLayout::Horizontal, 1, r(1) | r(2));
    case eDosJuntoAUno:
        EmparejaConOtro(r(0), r(1), r(2), Qt::Vertical, false);
        // Encloses the two stacked blocks and takes its height from the single one, as integer
        // division may leave them a pixel shorter. The horizontal layout then encloses this one
        // and the single block.
        Agrupa(EMITipoLayout::Vertical, 0, QRect(0, 0, r(0).width(), r(2).height()));
        return Agrupa(EMITipoLayout::Horizontal, 0, r(0) | r(2));
    case eUnoJuntoADos:
        EmparejaConOtro(r(1), r(2), r(0), Qt::Vertical, true);
        Agrupa(EMITipoLayout::Vertical, 1, QRect(0, 0, r(1).width(), r(0).height()));
        return Agrupa(EMITipoLayout::Horizontal, 0, r(0) | r(1));
    }
}

QSize Constructor::GetExtension() const
{
    QSize size(0, 0);
    // Measured from the form's corner, so it includes the margin: a block at x = 9 with a width of
    // 300 gives 309.
    for (Bloque const &bloque : m_bloques)
        size = size.expandedTo(QSize(bloque.m_rect.right() + 1, bloque.m_rect.bottom() + 1));
    return size;
}

void Constructor::CreaBotones()
{
    int nAncho = 34;
    // All buttons get the same width: that of the longest text plus 10, but at least 34.
    for (tagInfoBotones const &boton : m_pedido.aBotones)
        nAncho = qMax(nAncho, AnchoDeTexto(boton.sTexto) + 10);
    QRect rect;
    for (tagInfoBotones const &boton : m_pedido.aBotones) {
        VCMapObjeto *pBoton = NuevoControl(m_pFormulario, K::Boton, "BTN", QRect());
        pBoton->SetNombre(boton.sTexto);
        SetComandoControl(pBoton, boton.nComando);
        QSize size;
        GetSizeHintControl(pBoton, size);
        // rect still belongs to the previous button here. The first button stays at (0, 0);
        // ColocaBotones() moves the whole group later.
        if (!m_botones.isEmpty())
            PonDetras(rect, QRect(rect), EsColumnaDeBotones(m_pedido.nPosicionBotones) ? Qt::Vertical : Qt::Horizontal);
        rect.setSize(QSize(nAncho, qMax(25, size.height())));
        SetRectControl(pBoton, rect);
        m_rectBotones |= rect;
        m_botones.append(pBoton);
    }
}

void Constructor::ColocaBotones()
{
    const bool bColumna = EsColumnaDeBotones(m_pedido.nPosicionBotones);
    const bool bDelante = m_pedido.nPosicionBotones == eIzquierda || m_pedido.nPosicionBotones == eArriba;
    const Qt::Orientation fila = bColumna ? Qt::Vertical : Qt::Horizontal;
    const QRect bloques(QPoint(), GetExtension());
    // Without blocks there is nothing to align with, and the buttons stay in the corner.
    if (!m_bloques.empty()) {
        // Alignments: 0 is the start, 1 the end, others the middle.
        const int nAlineacion = bColumna ? int(m_pedido.eAlineacionV) : int(m_pedido.eAlineacionH);
        // If the blocks reach to 309 and the buttons are 100 long, 209 remain. Aligned at the end
        // they begin at 209 and finish level with the blocks; in the middle they begin at 104.
        // Buttons longer than the blocks give 0, never a negative position.
        const int nSobra = qMax(0, Largo(bloques, fila) - Largo(m_rectBotones, fila));
        const int nEnFila = nAlineacion == 0 ? Hueco : nAlineacion == 1 ? nSobra : nSobra / 2;
        const int nAlTraves = Hueco + (bDelante ? 0 : Largo(bloques, Otra(fila)));
        m_rectBotones.moveTopLeft(bColumna ? QPoint(nAlTraves, nEnFila) : QPoint(nEnFila, nAlTraves));
    }
    // Makes room for buttons that come before the blocks. If they are 25 high, they reach from 9
    // to 34, and blocks that began at 9 now begin at 9 + 25 + 9 = 43.
    const int nEmpuje = bDelante ? Largo(m_rectBotones, Otra(fila)) + Hueco : 0;
    for (Bloque &bloque : m_bloques)
        bloque.m_rect.translate(bColumna ? nEmpuje : 0, bColumna ? 0 : nEmpuje);
    // The buttons' controls already exist and are moved directly, while those of the blocks wait
    // for Coloca().
    for (VCMapObjeto *pBoton : qAsConst(m_botones))
        SetRectControl(pBoton, GetRectControl(pBoton).translated(m_rectBotones.topLeft()));
    if (!m_pedido.bLayouts)
        return;
    VCMapObjeto *pLayout = NuevoLayout(m_pFormulario, bColumna ? EMITipoLayout::Vertical : EMITipoLayout::Horizontal, m_rectBotones,
                                       "LAYOUT_BTNS");
    if (bColumna)
        SetAlineamientoVerticalControl(pLayout, m_pedido.eAlineacionV);
    else
        SetAlineamientoHorizontalControl(pLayout, m_pedido.eAlineacionH);
}

void Constructor::PonLayoutFormulario(VCMapObjeto *pPrimerLayout)
{
    const int nPosicion = m_pedido.nPosicionBotones;
    // A form without buttons arranges its blocks itself. With one block, it takes the type of
    // layout of that block.
    if (m_botones.isEmpty()) {
        if (!m_bloques.empty())
            SetTipoLayoutFormulario(m_pFormulario, m_bloques.size() == 1 ? m_bloques[0].GetTipoLayout() : EMITipoLayout::Vertical);
        return;
    }
    SetTipoLayoutFormulario(m_pFormulario, EsColumnaDeBotones(nPosicion) ? EMITipoLayout::Horizontal : EMITipoLayout::Vertical);
    VCMapObjeto *pPrincipal = pPrimerLayout;
    // Joins the blocks in one layout, so that the form itself has two parts: blocks and buttons.
    // With the buttons on top this isn't needed, as the form's vertical layout stacks them and the
    // blocks directly.
    if (m_bloques.size() > 1 && nPosicion != eArriba) {
        QRect zona = QRect(0, 0, GetAnchoFormulario(m_pFormulario), GetAltoFormulario(m_pFormulario)).adjusted(Hueco, Hueco, -Hueco, -Hueco);
        if (nPosicion == eAbajo)
            zona.setBottom(m_rectBotones.top() - Hueco);
        else if (nPosicion == eDerecha)
            zona.setRight(m_rectBotones.left() - Hueco);
        else
            zona.setLeft(m_rectBotones.right() + 1 + Hueco);
        // The 4 extra pixels let it enclose the layouts of the blocks, as OrdenaControles()
        // requires. They are fewer than the gap of 9, so it doesn't reach the buttons.
        pPrincipal = NuevoLayout(m_pFormulario, EMITipoLayout::Vertical, zona.adjusted(-4, -4, 4, 4));
    }
    // The blocks take the free space, and the buttons keep to their edge. The pointer is null if
    // there are no blocks.
    if (pPrincipal && nPosicion == eDerecha)
        SetAnchoEnLayoutControl(pPrincipal, Redimension::Proporcional);
    if (pPrincipal && nPosicion == eAbajo)
        SetAltoEnLayoutControl(pPrincipal, Redimension::Proporcional);
}

// Moves the layouts before all other controls, and each layout before those inside it.
void Constructor::OrdenaControles()
{
    QList<VCMapObjeto *> layouts;
    for (int i = 0; i < NumeroControles(m_pFormulario); i++) {
        if (GetTipoControl(GetControl(m_pFormulario, i)) == K::Layout)
            layouts.prepend(GetControl(m_pFormulario, i));
    }
    for (int i = 0; i < layouts.size(); i++) {
        for (int j = i + 1; j < layouts.size(); j++) {
            // After the inner loop, no later layout encloses the one at i. One passed over before
            // a swap can't enclose the new one, since it would then have enclosed the old one,
            // too. Thus a horizontal group comes before the vertical group inside it, and that one
            // before its blocks.
            if (GetRectControl(layouts[j]).contains(GetRectControl(layouts[i])))
                layouts.swapItemsAt(i, j);
        }
        m_pFormulario->MoverObjeto(layouts[i], i);
    }
}
}

VCMapObjeto *mapwizard_CreateFormulario(VCMapCaja *pCaja, Pedido const &pedido)
{
    auto *pFormulario = static_cast<VCMapObjDeTabla *>(pCaja->NewObjeto(EMITipoMapObjeto::Formulario));
    if (!pedido.id.IsEmpty())
        pFormulario->SetIdentificador(pedido.id, true);
    pFormulario->SetNombres(pedido.nombres);
    // Must precede Construye(), which looks up the fields of the labels in this table.
    pFormulario->SetTablaAsociada(pedido.tabla);
    Constructor(pFormulario, pedido).Construye();
    CreateFichaExtensionParaFormularioDeTablaExtension(pFormulario);
    return pFormulario;
}

static tagInfoBloqueCampoControl GetCampoConPlantilla(VCMapObjeto const *pFormulario, QByteArray const &baFormula)
{
    int nColumnaEstatica = 0;
    VCMapObjeto const *pCampo = GetMapCampoFormula(VCFormula(QString::fromLatin1(baFormula)), GetTablaAsociada(pFormulario), &nColumnaEstatica);
    // The formula leads to a column of a static table, so the template is chosen for that table
    // instead of the field that links to it.
    if (pCampo && nColumnaEstatica)
        pCampo = GetEstibador()->GetObjeto(EMITipoMapObjeto::TablaEstatica, GetIDTablaEstaticaEnlazada(pCampo));
    return {pCampo, baFormula, GetDefaultPlantillaCampo(pCampo, baFormula)};
}

QList<VCMapObjeto *> CreaControlesDeCampo(VCMapObjeto *pFormulario, QByteArray const &baFormula, QByteArrayList const &juntos)
{
    const tagInfoBloqueCampoControl campo = GetCampoConPlantilla(pFormulario, baFormula);
    // A negative template means that nothing can be created for this formula.
    if (campo.nPlantilla < 0)
        return {};
    QList<tagInfoBloqueCampoControl> campos;
    for (QByteArray const &baJunto : juntos) {
        const tagInfoBloqueCampoControl otro = GetCampoConPlantilla(pFormulario, baJunto);
        if (otro.nPlantilla >= 0)
            campos.append(otro);
    }
    // The fields in "juntos" create no controls; they only widen the label, so that the edits line
    // up. If the longest of their labels needs 90 and this one 60, 90 is used. The block isn't
    // placed, so the controls remain relative to (0, 0) and the caller has to move them.
    const Bloque bloque(pFormulario, {eEtiquetaIzquierda, false, {campo}}, false, GetAnchoEtiquetas(pFormulario, campos));
    for (VCMapObjeto *pControl : bloque.m_controles) {
        if (GetTipoControl(pControl) == K::NombreDeCampo)
            SetAnchoEnLayoutControl(pControl, Redimension::Fijo);
    }
    // The form created the controls and the block just holds pointers, so they outlive it.
    return bloque.m_controles;
}
}
