/*
 * Shows a form with its background and controls, either for editing or as a view inside a control
 * of another form. SetMapObjetoContenedor() builds it all from the map object, and CreaWidget()
 * chooses each widget by type and mode. Pages, scroll areas and data views create further views of
 * forms, so the check for a form inside itself is what ends this recursion. The functions that
 * make new controls write only map objects, with rectangles in the coordinates of the form;
 * CreaControl() is what pairs a map object with a widget.
 */
#include "vcformulario.h"
#include "catalogue/dictionary/campo.h"
#include "catalogue/forms/control.h"
#include "catalogue/forms/formulario.h"
#include "catalogue/reglas.h"
#include "design/trackers/geometriadiseno.h"
#include "design/vcmapformulariocontroles.h"
#include "graphics/vcdrawer.h"
#include "marcadores.h"
#include "model/values/vccolor.h"
#include "model/values/vcimagen.h"
#include "shell/vcgestorrecursos.h"
#include "vcctrlbaseformulario.h"
#include "vcctrledicionpvc.h"
#include "wizards/form/constructorformulario.h"
#include <QBoxLayout>
#include <QLabel>
#include <QPainter>

VCFormulario::VCFormulario(QWidget *pParent, EModo eModo) : VCContenedorControles(EMITipoMapObjeto::Control, eModo, pParent)
{
    setSizePolicy(QSizePolicy::Minimum, QSizePolicy::Minimum);
}

VCFormulario *VCFormulario::CreaVista(VCMapObjeto *pFormulario, QWidget *pParent)
{
    // The parent is passed at once, because the check for nesting walks up the parents. An object
    // that is null or not a form gives an empty view, so callers needn't test it.
    auto *pVista = new VCFormulario(pParent, eVista);
    if (pFormulario && pFormulario->GetTipo() == EMITipoMapObjeto::Formulario) {
        pVista->SetMapObjetoContenedor(pFormulario);
        pVista->AplicaLayouts();
        if (pFormulario->TieneEstilo(VCMapObjeto::PuntoInsercion))           // never shown: other forms replace it
            pVista->setSizePolicy(QSizePolicy::Ignored, QSizePolicy::Ignored);
    }
    return pVista;
}

void VCFormulario::SetMapObjetoContenedor(VCMapObjeto *pFormulario)
{
    // Set before all else: the check for nesting, sizeHint() and the creation of controls read it.
    m_pMapObjeto = pFormulario;
    DeleteAllControles();
    if (!pFormulario)
        return;
    // Returns before any control is created. Otherwise the controls of the inner form would create
    // the same view again without end.
    if (EstaDentroDeSiMismo())
        return MuestraError();
    VCImagen const *pFondo = GetImagenFondoFormulario(pFormulario);
    m_fondo = pFondo ? QPixmap::fromImage(pFondo->GetImage()) : QPixmap();
    SetColorFondo(GetColorFondoFormulario(pFormulario).getColor(QPalette::Active));
    resize(sizeHint());
    CreaControles();
    RecalculaLayouts();
    update();
}

bool VCFormulario::EstaDentroDeSiMismo() const
{
    // For example, form A shows B in a tab and B shows A in a scroll area: the inner A finds the
    // outer one among its parents and shows the error.
    for (QWidget const *p = parentWidget(); p && !p->isWindow(); p = p->parentWidget()) {
        auto const *pFormulario = qobject_cast<VCFormulario const *>(p);
        if (pFormulario && pFormulario->GetMapObjetoContenedor() == GetMapObjetoContenedor())
            return true;
    }
    return false;
}

void VCFormulario::MuestraError()
{
    auto *pIcono = new QLabel, *pTexto = new QLabel(tr("Error. Formulario incluido dentro de si mismo"));
    pIcono->setPixmap(GetGestorRecursos()->GetIcono(VCGestorRecursos::tf_verificar, 0).pixmap(16));
    QFont fuente = pTexto->font();
    fuente.setBold(true);
    pTexto->setFont(fuente);
    auto *pFila = new QHBoxLayout(this);
    pFila->addStretch();
    pFila->addWidget(pIcono);
    pFila->addWidget(pTexto);
    pFila->addStretch();
}

QSize VCFormulario::sizeHint() const
{
    return m_pMapObjeto ? QSize(GetAnchoFormulario(m_pMapObjeto), GetAltoFormulario(m_pMapObjeto)) : QWidget::sizeHint();
}

void VCFormulario::SetAncho(int nAncho) { SetAnchoFormulario(m_pMapObjeto, nAncho); }
void VCFormulario::SetAlto(int nAlto) { SetAltoFormulario(m_pMapObjeto, nAlto); }

void VCFormulario::paintEvent(QPaintEvent *pEvento)
{
    // The painter ends with this block, before the base class paints, because Qt allows only one
    // active painter on a widget. The background comes first, so that the layouts are drawn over
    // it.
    if (m_pMapObjeto) {
        QPainter painter(this);
        if (!m_fondo.isNull())
            VCDrawer::DrawPixmapHdpi(&painter, rect(), GetAspectoDibujoFormulario(m_pMapObjeto), m_fondo);
        if (m_eModo == eDiseno)
            VCLayoutDrawer::Draw(&painter, m_pMapObjeto, m_filas, m_columnas);
    }
    VCContenedorControles::paintEvent(pEvento);
}

// --- Controls ----------------------------------------------------------------------------------------------------------

QWidget *VCFormulario::CreaWidget(VCMapObjeto const *pControl)
{
    using K = EMITipoControl;
    const K eTipo = GetTipoControl(pControl);
    // Used in both modes. The widget gets its content later, in
    // VCCtrlBaseFormulario::PonContenido().
    if (eTipo == K::VistaDeDatos)
        return new VCCtrlEdicionPVC(this);
    if (m_eModo == eDiseno) {
        switch (eTipo) {
        case K::Dibujo: return new VCCtrlEdicionImagen(pControl, this);
        case K::CajaDeGrupo: return new VCCtrlEdicionGroupBox(pControl, this);
        case K::ObjetoDibujo: return new VCCtrlEdicionObjetoDibujo(pControl, this);
        case K::Layout: return new VCCtrlEdicionLayout(pControl, this);
        case K::Espaciador: return new VCCtrlEdicionEspaciador(pControl, this);
        default: break;
        }
    }
    // Only a view gets here with these types, and there they stay invisible. VCCtrlBase accepts a
    // null widget.
    if (eTipo == K::Layout || eTipo == K::Espaciador)
        return nullptr;
    QWidget *pWidget = VCMapFormularioControles().CreaControl(this, pControl, false);
    // A type without a widget of its own gets a generic one, so that it can still be seen.
    return pWidget ? pWidget : new VCCtrlEdicionGenerico(pControl, this);
}

VCCtrlBase *VCFormulario::CreaControl(VCMapObjeto *pControl)
{
    return new VCCtrlBaseFormulario(pControl, CreaWidget(pControl));
}

static bool EsSubtipoLayout(VCContenedorControles::ESubtipoControl eSubtipo)
{
    // Relies on the three layouts being consecutive. Their values 1 to 3 are also converted
    // directly to EMITipoLayout, so the numbers of both enums must agree.
    return eSubtipo >= VCContenedorControles::eLayoutHorizontal && eSubtipo <= VCContenedorControles::eLayoutGrid;
}

static EMITipoEspaciadorControl GetEspaciadorDeSubtipo(VCContenedorControles::ESubtipoControl eSubtipo)
{
    // Gives 0 for eEspaciadorFijo and 1 for eEspaciadorExpandible; the other enum must keep this
    // order.
    return EMITipoEspaciadorControl(eSubtipo - VCContenedorControles::eEspaciadorFijo);
}

QIcon VCFormulario::GetIconoControl(int nTipo, ESubtipoControl eSubtipo) const
{
    QString szIcono;
    if (eSubtipo == eSinSubtipo)
        GetMimeSourceIcosTipoControl(EMITipoControl(nTipo), szIcono);
    else if (EsSubtipoLayout(eSubtipo))
        GetMimeSourceIcosTipoLayout(EMITipoLayout(eSubtipo), szIcono);
    else
        GetMimeSourceIcosTipoEspaciadorControl(GetEspaciadorDeSubtipo(eSubtipo), szIcono);
    return QIcon(szIcono);
}

// The new object belongs to the form's map object and has no rectangle from here; the caller sets
// it.
VCMapObjeto *VCFormulario::NewMapControl(int nTipo, ESubtipoControl eSubtipo)
{
    const auto eTipo = EMITipoControl(nTipo);
    VCMapObjeto *pControl = m_pMapObjeto->NewObjeto(EMITipoMapObjeto::Control);
    SetTipoControl(pControl, eTipo);
    VCMapObjeto const *pTabla = GetTablaFormularioControl(pControl);
    // The field is only preset if the table has it, so that the new control doesn't refer to a
    // missing field.
    if (eTipo == EMITipoControl::NombreDeCampo && pTabla && pTabla->GetObjeto(EMITipoMapObjeto::Campo, VCIdentificadorPrimario("ID")))
        SetCampoControl(pControl, VCFormula(QStringLiteral("#ID")));
    else if (eTipo == EMITipoControl::TextoEstatico)
        pControl->SetNombre(tr("Texto"));
    else if (eTipo == EMITipoControl::Calendario && QLocale().firstDayOfWeek() == Qt::Sunday)
        pControl->SetDataPropiedad(FilaControl::Opciones, qint8(1));         // weeks begin on Sunday
    else if (EsSubtipoLayout(eSubtipo))
        SetTipoLayoutControl(pControl, EMITipoLayout(eSubtipo));
    else if (eSubtipo != eSinSubtipo)
        SetTipoEspaciadorControl(pControl, GetEspaciadorDeSubtipo(eSubtipo));
    return pControl;
}

// --- Fields ------------------------------------------------------------------------------------------------------------

VCMapObjeto const *VCFormulario::GetLayoutEn(QPoint const &punto) const
{
    VCMapObjeto const *pMejor = nullptr;
    for (VCCtrlBase const *pControl : GetControles()) {
        VCMapObjeto const *p = pControl->GetMapObjeto();
        const bool bLayout = p && EsLayoutControl(p) && GetTipoLayoutControl(p) != EMITipoLayout::Ninguno;
        // Finds the innermost layout, whatever the order: a candidate replaces the best one only
        // if it lies within it. If a layout of 400 x 300 contains one of 100 x 50, a point in both
        // gives the small one. Of two equal rectangles the later one wins, which is on top.
        if (bLayout && GetRectControl(p).contains(punto) && (!pMejor || GetRectControl(pMejor).contains(GetRectControl(p))))
            pMejor = p;
    }
    // Outside all layouts the form itself is the answer, and the caller recognizes it by comparing
    // with m_pMapObjeto.
    return pMejor ? pMejor : m_pMapObjeto.Get();
}

// Creates a label and an edit, side by side. A vertical layout would place one below the other: there
// they get a horizontal layout of their own.
QList<VCMapObjeto *> VCFormulario::NewMapControlesDeCampo(QPoint const &punto, QByteArray const &baFormula, QByteArrayList const &juntos)
{
    VCMapObjeto const *pLayout = GetLayoutEn(punto);
    const bool bPropio = pLayout == m_pMapObjeto;
    const QRect zona = bPropio ? rect() : GetRectControl(pLayout);
    QList<VCMapObjeto *> controles = ConstructorFormulario::CreaControlesDeCampo(m_pMapObjeto, baFormula, juntos);
    if (controles.isEmpty())
        return controles;

    QRect fila(punto, QSize(0, 0));
    // The new controls have positions relative to their row. A label at x 0 with width 60 and an
    // edit at x 70 with width 100 give a row 170 wide, as high as the higher one.
    for (VCMapObjeto const *pControl : qAsConst(controles))
        fila.setSize(fila.size().expandedTo(QSize(GetXControl(pControl) + GetAnchoControl(pControl), GetAltoControl(pControl))));
    // PosicionDentro() gets a rectangle relative to the zone and only the size of the zone, so its
    // origin is subtracted before and added again after.
    fila.moveTopLeft(GeometriaDiseno::PosicionDentro(fila.translated(-zona.topLeft()), zona.size(), false) + zona.topLeft());
    for (VCMapObjeto *pControl : qAsConst(controles)) {
        const QRect suyo = GetRectControl(pControl).translated(fila.topLeft());
        // A control that crosses the edge is cut there. One that is completely outside keeps its
        // rectangle, because the intersection would be empty.
        SetRectControl(pControl, suyo.intersects(zona) ? suyo & zona : suyo);
    }
    const EMITipoLayout eTipo = bPropio ? GetTipoLayoutFormulario(pLayout) : GetTipoLayoutControl(pLayout);
    // A single control needs no row. The row leaves one pixel free at each side: a zone at x 10
    // with width 200 gives x 11 and width 198.
    if (eTipo == EMITipoLayout::Vertical && controles.size() > 1) {
        VCMapObjeto *pFila = NewMapControl(int(EMITipoControl::Layout), eLayoutHorizontal);
        // The row is as wide as possible, so that users can align its controls with others without moving them out of it.
        SetRectControl(pFila, zona.x() + 1, fila.y(), zona.width() - 2, qMin(fila.height(), zona.height()));
        // The row can be lower or narrower than the controls, which must lie within it to belong
        // to it.
        for (VCMapObjeto *pControl : qAsConst(controles))
            SetRectControl(pControl, GetRectControl(pControl) & GetRectControl(pFila));
        // Later controls are on top of earlier ones, so the row goes first and lies below its
        // controls.
        controles.prepend(pFila);
    }
    return controles;
}
