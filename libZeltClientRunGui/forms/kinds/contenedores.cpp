#include "catalogue/genericos.h"
#include "catalogue/forms/subcontrol.h"
#include "design/vcmapformulariocontroles.h"
#include "forms/widgets/vscrollarea.h"
#include "forms/widgets/vsplitter.h"
#include "forms/widgets/vstackedwidget.h"
#include "forms/widgets/vtabwidget.h"
#include "forms/widgets/vtoolbox.h"
#include "script/admin/vsysinfo.h"
#include "shell/widgets/vcscroller.h"
#include "tipocontrolformulario.h"
#include <QTabBar>
#include <QToolButton>

using F = VCPVControlFormulario;

// --- All containers ----------------------------------------------------------------------------------------------------

// A page for each subcontrol that has one now.
template <typename Pone> static void CreaPaginas(VCControlVivo const &c, QWidget *pContenedor, Pone pone)
{
    if (auto const *pSubcontroles = c.pControl->GetSublista(EMITipoMapObjeto::Subcontrol))
        for (VCMapObjeto const *pSubcontrol : *pSubcontroles)
            if (F *pPagina = c.formulario.CreaSubFormulario(pContenedor, pSubcontrol))
                pone(pPagina, pSubcontrol);
}

template <typename Contenedor> static void ConectaPaginas(VCControlVivo const &c, Contenedor *pContenedor)
{
    QObject::connect(pContenedor, &Contenedor::currentChanged, c.formulario.GetConexiones(),
                     [c, pContenedor](int n) { c.formulario.emitSignalCurrentChanged(pContenedor, n); });
}

static void MuestraPaginas(VCControlVivo const &c)
{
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
    for (F *pPagina : F::GetPaginas(p))
        pPagina->ClearControles();
}

// --- Each --------------------------------------------------------------------------------------------------------------

static QWidget *CreaTabs(VCControlVivo const &c)
{
    auto *pTabs = new VTabWidget(&c.formulario);
    pTabs->setTabPosition(GetPosicionTabsQtControl(c.pControl));
    bool bSinIconos = true;                               // the first one sets the size of all
    CreaPaginas(c, pTabs, [&](F *pPagina, VCMapObjeto const *pSubcontrol) {
        VCImagen const *pImagen = GetImagenIconoSubcontrol(pSubcontrol);
        if (pImagen && bSinIconos) {
            QSize size = pTabs->iconSize();
            VCMapFormularioControles().CalculaSizeIconoControl(pTabs, &pImagen->GetImage(), GetSizeIconoSubcontrol(pSubcontrol), size);
            pTabs->setIconSize(size);
            bSinIconos = false;
        }
        pPagina->setFrameShape(QFrame::NoFrame);
        const int nPagina = pTabs->addTab(pPagina, IconoDe(pImagen), pSubcontrol->GetNombre());
        const bool bAlta = estaActivoFlagsTablasExtensionSubcontrol(pSubcontrol, 0), bBaja = estaActivoFlagsTablasExtensionSubcontrol(pSubcontrol, 1);
        if (!pPagina->EsDeTablaExtension() || !(bAlta || bBaja))
            return;
        auto *pBoton = new QToolButton(pTabs);            // its action is up to the record
        pBoton->setToolButtonStyle(Qt::ToolButtonIconOnly);
        pBoton->setAutoRaise(true);
        pBoton->setProperty("bAlta", bAlta);
        pBoton->setProperty("bBaja", bBaja);
        pTabs->tabBar()->setTabButton(nPagina, QTabBar::RightSide, pBoton);
    });
    ConectaPaginas(c, pTabs);
    return pTabs;
}

static QWidget *CreaCajaDeFormularios(VCControlVivo const &c)
{
    auto *pCaja = new VToolBox(&c.formulario);
    CreaPaginas(c, pCaja, [&](F *pPagina, VCMapObjeto const *pSubcontrol) {
        pCaja->addItem(pPagina, IconoDe(GetImagenIconoSubcontrol(pSubcontrol)), pSubcontrol->GetNombre());
    });
    VCMapFormularioControles().SetBordeQtControl(c.pControl, pCaja);
    ConectaPaginas(c, pCaja);
    return pCaja;
}

static QWidget *CreaPila(VCControlVivo const &c)
{
    auto *pPila = new VStackedWidget(&c.formulario);
    CreaPaginas(c, pPila, [&](F *pPagina, VCMapObjeto const *) {
        pPagina->setFrameShape(QFrame::NoFrame);
        pPila->addWidget(pPagina);
    });
    VCMapFormularioControles().SetBordeQtControl(c.pControl, pPila);
    ConectaPaginas(c, pPila);
    return pPila;
}

static QWidget *CreaSplitter(VCControlVivo const &c)
{
    auto *pSplitter = new VSplitter(&c.formulario);
    VCMapFormularioControles().SetBordeQtControl(c.pControl, pSplitter);
    pSplitter->setOrientation(GetOrientacionSplitterQtControl(c.pControl));
    const bool bHorizontal = pSplitter->orientation() == Qt::Horizontal;
    CreaPaginas(c, pSplitter, [&](F *pPagina, VCMapObjeto const *) {
        if (bHorizontal) {
            pPagina->setMinimumWidth(0);
            pPagina->setSizePolicy(QSizePolicy::Expanding, QSizePolicy::Minimum);
        } else {
            pPagina->setMinimumHeight(0);
            pPagina->setSizePolicy(QSizePolicy::Minimum, QSizePolicy::Expanding);
        }
        pSplitter->addWidget(pPagina);
    });
    return pSplitter;
}

static QWidget *CreaAreaDeScroll(VCControlVivo const &c)
{
    auto *pArea = new VScrollArea(&c.formulario);
    if (VSysInfo::TienePantallaTactil())
        VCScroller::GrabGesture(pArea);
    pArea->setWidgetResizable(true);
    pArea->setScrollBarPolicy(GetBarrasScrollQtControl(c.pControl));
    if (F *pPagina = c.formulario.CreaFormularioScrollArea(pArea, c.pControl)) {
        pPagina->setFrameShape(QFrame::NoFrame);
        pArea->setWidget(pPagina);
    }
    VCMapFormularioControles().SetBordeQtControl(c.pControl, pArea);
    return pArea;
}

const VCTipoControlFormulario _formSeparadorDeFormularios {CreaTabs, MuestraPaginas, LimpiaPaginas, nullptr, RecogePaginas};
const VCTipoControlFormulario _formCajaDeFormularios {CreaCajaDeFormularios, MuestraPaginas, LimpiaPaginas, nullptr, RecogePaginas};
const VCTipoControlFormulario _formPilaDeFormularios {CreaPila, MuestraPaginas, LimpiaPaginas, nullptr, RecogePaginas};
const VCTipoControlFormulario _formSplitter {CreaSplitter, MuestraPaginas, LimpiaPaginas, nullptr, RecogePaginas};
const VCTipoControlFormulario _formAreaDeScroll {CreaAreaDeScroll, MuestraPaginas, LimpiaPaginas, nullptr, RecogePaginas};

// --- Embedded views ----------------------------------------------------------------------------------------------------

static QWidget *CreaVista(VCControlVivo const &c)
{
    VCPVControl *pVista = c.formulario.CreaControlPVC(c.pControl);
    if (pVista)
        VCMapFormularioControles().SetBordeQtControl(c.pControl, pVista);
    return pVista;
}

// Lists follow the record when it is another one.
static void MuestraVista(VCControlVivo const &c)
{
    if (auto *pFormulario = qobject_cast<F *>(c.pWidget))
        pFormulario->FichaToControles(c.bParcial ? -2 : -1);
}

const VCTipoControlFormulario _formVistaDeDatos {CreaVista, MuestraVista, nullptr, nullptr, nullptr, nullptr, nullptr, true};
