// Docks of the solution and of the current box, and menu "Objeto".
#include "boxes/vcmapcaja.h"
#include "browse/gallery/vcdlggaleriaobjetos.h"
#include "browse/projecttree/vcmapcajamodel.h"
#include "catalogue/grids/titangrid.h"
#include "catalogue/reports/informe.h"
#include "editviews/base/edicion.h"
#include "frame/vcsolucionabierta.h"
#include "objetosproyecto.h"
#include "shell/windows/vcdockwidget.h"
#include "vcarbolproyecto.h"
#include "vclistacajas.h"

namespace {

// Tree of the current box, grouped by kind of object.
class ArbolObjetos : public VCArbolCaja
{
public:
    // The model is created with the tree as its parent, which ties its lifetime to the tree's.
    // Init() comes after the model's settings because it connects the tree to it.
    explicit ArbolObjetos(VCVentanaEntorno &ventana) : VCArbolCaja(ventana), m_pModel(new VCMapCajaModel(this))
    {
        m_pModel->m_bEditable = true;
        setRootIsDecorated(false);
        Init(m_pModel);
    }
    VCMapObjeto *GetObjeto(QModelIndex const &index) const override { return m_pModel->GetObjeto(index); }

private:
    void SetCaja(VCMapCaja *pCaja) override { m_pModel->SetCaja(pCaja); }
    // The object may be a part of a larger one, without a row that could be selected. The row
    // looked up is that of the ancestor that can be edited on its own.
    QModelIndex Localiza(VCMapObjeto *pObjeto) const override
    {
        return m_pModel->LocalizarObjeto(pObjeto->GetFirstObjetoAscendienteEditableMDI());
    }
    void OnCreado(VCMapObjeto *pObjeto) override { m_pModel->AddObjeto(pObjeto); }
    // Runs while the object still exists, so the model can still use the pointer to find its row.
    void OnAntesBorrar(VCMapObjeto *pObjeto) override { m_pModel->DelObjeto(pObjeto); }

    VCMapCajaModel *m_pModel;
};

void NuevoObjeto(VCVentanaEntorno &v)
{
    // The dialog's result code is the chosen type. A code that isn't a type ends the command with
    // nothing created.
    const auto eTipo = EMITipoMapObjeto(VCDlgGaleriaObjetos(v.GetCajaActual(), &v).exec());
    if (!EsTipoMapObjeto(eTipo))
        return;
    // The paper size is set inside the function, so the report already has it when the views are
    // notified and the editor opens.
    CreaYAbre(v, [eTipo](VCMapCaja *pCaja) {
        VCMapObjeto *pNuevo = pCaja->NewObjeto(eTipo);
        if (eTipo == EMITipoMapObjeto::Informe && QLocale().measurementSystem() == QLocale::ImperialUSSystem)
            SetPaperSizeInforme(pNuevo, EMIPaperSizeInforme::Letter);        // the usual paper in that country
        return pNuevo;
    });
}

VCMapObjeto const *GetRejillaActual(VCVentanaEntorno const &v)
{
    // The current object may be a part of the grid, so its main object is what counts.
    VCMapObjeto const *pObjeto = v.GetObjetoActual() ? v.GetObjetoActual()->GetObjetoPrincipal() : nullptr;
    // A grid of another box is refused, since the new object is created in the current box.
    return pObjeto && pObjeto->GetTipo() == EMITipoMapObjeto::Rejilla && pObjeto->GetCaja() == v.GetCajaActual() ? pObjeto : nullptr;
}

void CreaRejillaAvanzada(VCVentanaEntorno &v)
{
    // The source grid is only read: the command adds a second object and leaves the first as it
    // was. The test is the same one that enables the command.
    if (VCMapObjeto const *pRejilla = GetRejillaActual(v)) {
        CreaYAbre(v, [pRejilla](VCMapCaja *pCaja) {
            VCMapObjeto *pNueva = pCaja->NewObjeto(EMITipoMapObjeto::TitanGrid);
            ConvertMapRegillaToTitanGrid(pRejilla, pNueva);
            return pNueva;
        });
    }
}

// The commands fall into two groups. Rename and delete act on whichever tree has the focus, while
// those for folders and order act on the project tree.
void AddComandosObjeto(VCVentanaEntorno &v, VCArbolProyecto *pProyecto)
{
    using C = VCComando;
    // A function and not a value, because the focus has to be looked up each time. It gives null
    // if the focus is outside the trees, and the actions that use it don't test for that: their
    // conditions have to.
    const auto arbol = [&v] { return qobject_cast<VCArbolCaja *>(v.GetFoco()); };     // tree with the focus
    // Sorting and moving work on the current row of the project tree, so they need both the focus
    // there and a row.
    const auto enFila = [arbol, pProyecto] { return arbol() == pProyecto && pProyecto->currentIndex().isValid(); };
    const auto localiza = [&v, pProyecto] {
        v.Localiza(v.GetObjetoActual());
        v.MuestraDock(pProyecto);
    };
    v.AddComando({C::eObjeto, 0, Drafton::tr("&Nuevo objeto..."), "tg_nuevoobjeto", Qt::CTRL + Qt::ALT + Qt::Key_N, C::eCajaEditable,
                  [&v] { NuevoObjeto(v); }, {}, C::eEnBarra | C::eEnArbol | C::eEnPortada});
    v.AddComando({C::eObjeto, 90, Drafton::tr("Crear re&jilla avanzada"), "mo_rejillaavanzada", {}, C::eCajaEditable,
                  [&v] { CreaRejillaAvanzada(v); }, [&v] { return GetRejillaActual(v) != nullptr; }});

    v.AddComando({C::eObjeto, 100, Drafton::tr("&Abrir"), "tn_editarobjeto", {}, C::eConObjeto,
                  [&v] { v.AbreObjeto(v.GetObjetoActual()); }, {}, C::eEnArbol});
    v.AddComando({C::eObjeto, 110, Drafton::tr("&Localizar en el proyecto"), "tg_lupa", Qt::CTRL + Qt::SHIFT + Qt::Key_P, C::eConObjeto,
                  localiza, {}, C::eEnPestana});
    // The condition tests arbol() for null before it is used, which the action relies on.
    v.AddComando({C::eObjeto, 120, Drafton::tr("&Renombrar"), "tg_edit", Qt::Key_F2, C::eCajaEditable, [arbol] { arbol()->Renombra(); },
                  [arbol] { return arbol() && arbol()->PuedeRenombrar(); }, C::eEnArbol});
    // Deleting needs what copying needs, at least one chosen object or folder, so it shares that
    // condition.
    v.AddComando({C::eObjeto, 130, Drafton::tr("&Eliminar"), "tg_delete", QKeySequence::Delete, C::eCajaEditable,
                  [arbol] { arbol()->Elimina(); }, [arbol] { return arbol() && arbol()->IsCopiarEnabled(); }, C::eEnArbol});

    // Has no condition on the focus: the folder is made in the project tree even if the tree of
    // objects has the focus.
    v.AddComando({C::eObjeto, 200, Drafton::tr("Nueva &carpeta"), "cp_nueva", Qt::CTRL + Qt::SHIFT + Qt::Key_N, C::eCajaEditable,
                  [pProyecto] { pProyecto->NuevaCarpeta(false); }, {}, C::eEnArbol});
    // A subfolder needs a folder to go into, so a current row with an object isn't enough.
    v.AddComando({C::eObjeto, 210, Drafton::tr("Nueva &subcarpeta"), "cp_nuevahija", {}, C::eCajaEditable,
                  [pProyecto] { pProyecto->NuevaCarpeta(true); },
                  [=] { return enFila() && pProyecto->GetCarpetaDeFila(pProyecto->currentIndex()); }, C::eEnArbol});
    v.AddComando({C::eObjeto, 220, Drafton::tr("&Ordenar"), "cp_ordenar", {}, C::eCajaEditable,
                  [pProyecto] { pProyecto->Ordena(); }, enFila, C::eEnArbol});
    v.AddComando({C::eObjeto, 230, Drafton::tr("S&ubir"), "tg_moverarriba", Qt::ALT + Qt::Key_Up, C::eCajaEditable,
                  [pProyecto] { pProyecto->Desplaza(-1); }, enFila});
    v.AddComando({C::eObjeto, 240, Drafton::tr("&Bajar"), "tg_moverabajo", Qt::ALT + Qt::Key_Down, C::eCajaEditable,
                  [pProyecto] { pProyecto->Desplaza(1); }, enFila});
}

void AddPanelesProyecto(VCVentanaEntorno &v)
{
    auto *pProyecto = new VCArbolProyecto(v);
    // DimensionaPanelesProyecto() finds the docks by the names given here, so a name must be
    // changed in both places.
    v.AddDock("Solucion", Drafton::tr("Solución"), new VCListaCajas(v), Qt::LeftDockWidgetArea, Qt::ALT + Qt::Key_1);
    v.AddDock("Proyecto", Drafton::tr("Proyecto"), pProyecto, Qt::LeftDockWidgetArea, Qt::ALT + Qt::Key_2);
    v.AddDock("Objetos", Drafton::tr("Objetos"), new ArbolObjetos(v), Qt::LeftDockWidgetArea, Qt::ALT + Qt::Key_3, "Proyecto");
    // The focus makes the tree announce its current row, see VCArbolCaja::focusInEvent(). The
    // empty qOverload picks the setFocus() without parameters.
    QObject::connect(&v.GetSolucion(), &VCSolucionAbierta::abierta, pProyecto, qOverload<>(&QWidget::setFocus));
    AddComandosObjeto(v, pProyecto);
}

// Called last: when a dock is added to tabs, they lose their size.
void DimensionaPanelesProyecto(VCVentanaEntorno &v)
{
    const QList<QDockWidget *> docks {v.findChild<QDockWidget *>("Solucion"), v.findChild<QDockWidget *>("Proyecto")};
    // Qt fits the sizes to the window, so 130 and 650 act as a proportion of 1 to 5. Objetos isn't
    // listed because it shares its place with Proyecto.
    v.resizeDocks(docks, {130, 650}, Qt::Vertical);
    v.resizeDocks(docks, {v.GetAnchoDock(340, 250), v.GetAnchoDock(340, 250)}, Qt::Horizontal);
}

// Nothing else refers to the two functions: they are reached through these objects. The larger
// number belongs to the one that has to run last, when the docks exist.
const VCExtension extensionPaneles(100, AddPanelesProyecto);
const VCExtension extensionTamanoPaneles(1000, DimensionaPanelesProyecto);
}
