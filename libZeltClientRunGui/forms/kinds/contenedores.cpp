/*
 * Builds the widgets that hold other forms: tabs, tool boxes, stacks, splitters, scroll areas and
 * embedded views. For the first four, the parent form adds a page for each subcontrol; the scroll
 * area and the view are filled from the control itself. Showing, reading and clearing a container
 * then pass the call on to its pages, whose own controls do the work. Views have no clear step,
 * and they update and read embedded forms but not lists.
 */
#include "catalogue/genericos.h"
#include "design/vcmapformulariocontroles.h"
#include "forms/widgets/vscrollarea.h"
#include "forms/widgets/vsplitter.h"
#include "forms/widgets/vstackedwidget.h"
#include "forms/widgets/vtabwidget.h"
#include "forms/widgets/vtoolbox.h"
#include "script/admin/vsysinfo.h"
#include "shell/widgets/vcscroller.h"
#include "tipocontrolformulario.h"

using F = VCPVControlFormulario;

// --- All containers ----------------------------------------------------------------------------------------------------

static QList<VCMapObjeto *> Subcontroles(VCControlVivo const &c)
{
    auto const *pSubcontroles = c.pControl->GetSublista(EMITipoMapObjeto::Subcontrol);
    // A control without subcontrols can have a null sublist, so an empty list is returned and
    // callers can loop without a check.
    return pSubcontroles ? *pSubcontroles : QList<VCMapObjeto *>();
}

// Call it after the pages have been added: Qt emits currentChanged when the first page goes into
// an empty container, and that would otherwise reach the form as a change of page. The lambda
// keeps its own copy of c, as the reference doesn't outlive the creating function.
template <typename Contenedor> static void ConectaPaginas(VCControlVivo const &c, Contenedor *pContenedor)
{
    QObject::connect(pContenedor, &Contenedor::currentChanged, c.formulario.GetConexiones(),
                     [c, pContenedor](int n) { c.formulario.emitSignalCurrentChanged(pContenedor, n); });
}

static void MuestraPaginas(VCControlVivo const &c)
{
    // The pages get -2 for a partial update and -1 for any other, the same codes as in
    // MuestraVista().
    for (F *pPagina : c.formulario.GetPaginas(c.nControl))
        pPagina->FichaToControles(c.bParcial ? -2 : -1);
}

static void RecogePaginas(VCControlVivo const &c)
{
    for (F *pPagina : c.formulario.GetPaginas(c.nControl))
        pPagina->ControlesToFicha();
}

static void LimpiaPaginas(QWidget *p)
{
    // Only the widget is known here, not the control, so the pages come from the static
    // GetPaginas() that takes a widget.
    for (F *pPagina : F::GetPaginas(p))
        pPagina->ClearControles();
}

// --- Each kind of container --------------------------------------------------------------------------------------------

static QWidget *CreaTabs(VCControlVivo const &c)
{
    auto *pTabs = new VTabWidget(&c.formulario);
    pTabs->setTabPosition(GetPosicionTabsQtControl(c.pControl));
    bool bPrimero = true;
    for (VCMapObjeto const *pSubcontrol : Subcontroles(c))
        c.formulario.AddSubFormularioTab(pTabs, pSubcontrol, bPrimero);
    ConectaPaginas(c, pTabs);
    return pTabs;
}

static QWidget *CreaCajaDeFormularios(VCControlVivo const &c)
{
    auto *pCaja = new VToolBox(&c.formulario);
    for (VCMapObjeto const *pSubcontrol : Subcontroles(c))
        c.formulario.AddSubFormularioToolBox(pCaja, pSubcontrol);
    VCMapFormularioControles().SetBordeQtControl(c.pControl, pCaja);
    ConectaPaginas(c, pCaja);
    return pCaja;
}

static QWidget *CreaPila(VCControlVivo const &c)
{
    auto *pPila = new VStackedWidget(&c.formulario);
    for (VCMapObjeto const *pSubcontrol : Subcontroles(c))
        c.formulario.AddSubFormularioStacked(pPila, pSubcontrol);
    VCMapFormularioControles().SetBordeQtControl(c.pControl, pPila);
    ConectaPaginas(c, pPila);
    return pPila;
}

// A splitter shows its pages side by side and has no current one, so ConectaPaginas() isn't
// called.
static QWidget *CreaSplitter(VCControlVivo const &c)
{
    auto *pSplitter = new VSplitter(&c.formulario);
    VCMapFormularioControles().SetBordeQtControl(c.pControl, pSplitter);
    pSplitter->setOrientation(GetOrientacionSplitterQtControl(c.pControl));
    for (VCMapObjeto const *pSubcontrol : Subcontroles(c))
        c.formulario.AddSubFormularioSplitter(pSplitter, pSubcontrol);
    return pSplitter;
}

static QWidget *CreaAreaDeScroll(VCControlVivo const &c)
{
    auto *pArea = new VScrollArea(&c.formulario);
    if (VSysInfo::TienePantallaTactil())
        VCScroller::GrabGesture(pArea);
    // Makes the inner form follow the size of the viewport; otherwise Qt would leave it at its own
    // size and just scroll it.
    pArea->setWidgetResizable(true);
    pArea->setScrollBarPolicy(GetBarrasScrollQtControl(c.pControl));
    c.formulario.SetFormularioScrollArea(pArea, c.pControl);
    VCMapFormularioControles().SetBordeQtControl(c.pControl, pArea);
    return pArea;
}

// The null fourth entry is the place of the function that returns a widget's content. A container
// has no value of its own, as the values lie in the controls of its pages.
const VCTipoControlFormulario _formSeparadorDeFormularios {CreaTabs, MuestraPaginas, LimpiaPaginas, nullptr, RecogePaginas};
const VCTipoControlFormulario _formCajaDeFormularios {CreaCajaDeFormularios, MuestraPaginas, LimpiaPaginas, nullptr, RecogePaginas};
const VCTipoControlFormulario _formPilaDeFormularios {CreaPila, MuestraPaginas, LimpiaPaginas, nullptr, RecogePaginas};
const VCTipoControlFormulario _formSplitter {CreaSplitter, MuestraPaginas, LimpiaPaginas, nullptr, RecogePaginas};
const VCTipoControlFormulario _formAreaDeScroll {CreaAreaDeScroll, MuestraPaginas, LimpiaPaginas, nullptr, RecogePaginas};

// --- Embedded views ----------------------------------------------------------------------------------------------------

static QWidget *CreaVista(VCControlVivo const &c)
{
    VCPVControl *pVista = c.formulario.CreaControlPVC(c.pControl);
    // CreaControlPVC() can return null; the border is then skipped and the caller gets the null
    // pointer.
    if (pVista)
        VCMapFormularioControles().SetBordeQtControl(c.pControl, pVista);
    return pVista;
}

// Updates an embedded form. An embedded list is loaded by SigueFicha(), when the record becomes another one.
static void MuestraVista(VCControlVivo const &c)
{
    if (auto *pFormulario = qobject_cast<F *>(c.pWidget))
        pFormulario->FichaToControles(c.bParcial ? -2 : -1);
}

// Reads an embedded form that shares the record, as the two are saved together.
static void RecogeVista(VCControlVivo const &c)
{
    if (auto *pFormulario = qobject_cast<F *>(c.pWidget); pFormulario && pFormulario->EsSubformulario())
        pFormulario->ControlesToFicha();
}

const VCTipoControlFormulario _formVistaDeDatos {CreaVista, MuestraVista, nullptr, nullptr, RecogeVista, nullptr, nullptr, true};
