// Tree widgets: run the handlers of their events, and open the forms of the records that they show.
#include "catalogue/processes/eventoconnect.h"
#include "design/vcmapformulariocontroles.h"
#include "forms/tree/vitemregisterpattern.h"
#include "forms/tree/vtreewidget.h"
#include "processes/vcprocesadorfichaclient.h"
#include "records/vcclientficha.h"
#include "script/records/vregister.h"
#include "session/vcmotivofallo.h"
#include "tipocontrolformulario.h"
#include <QCoreApplication>

using F = VCPVControlFormulario;
using Patron = VItemRegisterPattern;

// Returns a processor for that form, with an empty record of the pattern's table. Null if
// the pattern has no such form or no table.
static std::unique_ptr<VCProcesadorFichaClient> ProcesadorDePatron(F &formulario, Patron const *pPatron, Patron::EFormulario eCual)
{
    // Callers may pass any pattern, even null, and need to test just the result.
    if (!pPatron || !pPatron->GetMapTabla() || !pPatron->GetFormulario(eCual))
        return nullptr;
    auto pProcesador = std::make_unique<VCProcesadorFichaClient>(formulario.GetSucursal(), pPatron->GetMapTabla()->GetFullID());
    pProcesador->InitObjetoMain(pPatron->GetFormulario(eCual));
    return pProcesador;
}

// Reads the stored record. If this succeeds, passes it to muestra.
template <typename Muestra> static void ConFichaDePatron(F &formulario, Patron const *pPatron, unsigned int nDir, Muestra muestra)
{
    // The processor and the register live on the stack, so muestra must use the register during
    // the call and not keep it. If the record can't be read, muestra isn't called and nothing is
    // reported.
    VCProcesadorFichaClient procesador(formulario.GetSucursal(), pPatron->GetMapTabla()->GetFullID());
    VRegister registro(&procesador, nullptr);
    if (procesador.GetFicha()->Leer(nDir))
        muestra(&registro);
}

// Opens the form for changing or deleting the item's record. Then updates or deletes the item.
static void AbreFichaDeItem(F &formulario, QPointer<VTreeItemRegister> const &pItem, Patron::EFormulario eCual)
{
    // Nothing opens if the item has been deleted meanwhile, or if its record number is 0, which
    // means that there is no stored record to read.
    auto pProcesador = pItem && pItem->GetDir() ? ProcesadorDePatron(formulario, pItem->GetPattern(), eCual) : nullptr;
    if (!pProcesador)
        return;
    VCMotivoFallo motivo;
    if (!pProcesador->GetFicha()->Leer(pItem->GetDir())) {
        motivo.Avisa(QCoreApplication::translate("VTreeWidget", "No se ha podido leer la ficha seleccionada"));
        return;
    }
    motivo.DejaDeOir();
    pProcesador->m_bParaEliminar = eCual == Patron::eBaja;
    // The user can work for a long time in the dialog, and the form or the item may be destroyed
    // before it returns. Both are held by guarded pointers and tested before they are used again.
    const QPointer<F> vivo(&formulario);
    const F::EResultadoFicha eResultado = formulario.ExecPVCFichaDlg(pProcesador.release());
    if (!vivo || eResultado == F::eFichaIgual)
        return;
    // A deleted record takes its item out of the tree. After a saved change, the record is read
    // again and the item is filled from it.
    if (pItem && eResultado == F::eFichaBorrada)
        delete pItem->GetItem();
    else if (pItem && pItem->GetPattern())
        ConFichaDePatron(formulario, pItem->GetPattern(), pItem->GetDir(), [&](VRegister *pRegistro) { pItem->populate(pRegistro); });
    // Tested again, because deleting an item can change the current one, and the event handlers
    // that this runs may close the form.
    if (vivo)
        formulario.FichaToControles(-1);
}

// Opens the form for a new record and, once that is saved, adds an item for it below pPadre, or at
// the top level if pPadre is null. The pattern decides the table and the form.
static void AltaEnArbol(F &formulario, VTreeWidget *pArbol, QTreeWidgetItem *pPadre, QPointer<Patron> pPatron)
{
    // Without a pattern, the given item serves as a sibling: the new record gets the same pattern
    // and goes below the same parent. For a top-level item, parent() is null, so the new one also
    // goes to the top level. If the item has no record either, no pattern is found and nothing
    // opens.
    if (VTreeItemRegister const *pHermano = pPatron ? nullptr : VTreeItemRegister::De(pPadre)) {
        pPatron = pHermano->GetPattern();
        pPadre = pPadre->parent();
    }
    auto pProcesador = ProcesadorDePatron(formulario, pPatron, Patron::eAlta);
    if (!pProcesador)
        return;
    VCFicha *pNueva = pProcesador->GetFicha();
    pNueva->InitContenidos();
    // If the parent item shows a stored record, the new record is linked to it as its master. This
    // comes after InitContenidos, so that the initial contents can't replace the link, and before
    // the form opens, so that the user sees it.
    VTreeItemRegister const *pMaestro = VTreeItemRegister::De(pPadre);
    if (pMaestro && pMaestro->GetDir() && pMaestro->GetPattern() && pMaestro->GetPattern()->GetMapTabla())
        ConFichaDePatron(formulario, pMaestro->GetPattern(), pMaestro->GetDir(), [=](VRegister *p) { pNueva->InducirMaestro(p->GetFicha()); });

    const QPointer<VTreeWidget> vivo(pArbol);
    // A QTreeWidgetItem can't be guarded by a QPointer, so the VTreeItem that belongs to it is
    // watched instead. pPadre may be used after the dialog only while this pointer isn't null.
    const QPointer<VTreeItem> pDentroDe(VTreeItem::De(pPadre));
    bool bOtra = false;
    unsigned int nDir = 0;
    if (formulario.ExecPVCFichaDlg(pProcesador.release(), &bOtra, &nDir) != F::eFichaGuardada || !vivo)
        return;
    // The new item needs a record number, a pattern that still exists, and a parent that is either
    // the top level or still alive. Otherwise the record stays saved, but no item is added.
    if (nDir && pPatron && (!pPadre || pDentroDe)) {
        ConFichaDePatron(formulario, pPatron, nDir, [&](VRegister *pRegistro) {
            pArbol->setCurrentItem(VTreeItem::AnadeFicha(pPadre ? pPadre : pArbol->invisibleRootItem(), pRegistro, pPatron));
        });
    }
    // Making the new item current runs event handlers, so the tree is tested once more. It is a
    // child of the form, and so also tells whether the form still exists.
    if (vivo)
        formulario.FichaToControles(-1);
}

static QWidget *CreaTreeWidget(VCControlVivo const &c)
{
    using Signal = EMISignalEventoConnect;
    F &formulario = c.formulario;
    auto *pArbol = new VTreeWidget(&formulario);
    VCMapFormularioControles().SetBordeQtControl(c.pControl, pArbol);
    // Builds a handler for one kind of event. It ignores the arguments of the Qt signal, and stays
    // silent while the form is showing a record, so that changes made by the form itself don't run
    // the user's handlers.
    const auto avisa = [&formulario, pArbol](Signal eEvento) {
        return [=, &formulario] {
            if (!formulario.EstaMostrandoFicha())
                emit formulario.signalPVC(eEvento, pArbol);
        };
    };
    const auto activa = [&formulario, avisa](QTreeWidgetItem *pItem) {
        const QPointer<VTreeItemRegister> pFicha(VTreeItemRegister::De(pItem));          // a handler may delete the item
        // The event goes first and the form opens afterwards, so a handler can still delete the
        // item and thereby keep the form from opening.
        avisa(Signal::ItemActivado)();
        AbreFichaDeItem(formulario, pFicha, Patron::eModificacion);
    };
    // As the context of the connections, this object ends them when it is destroyed, and the
    // lambdas can't run afterwards with a dangling reference to the form.
    QObject *pConexiones = formulario.GetConexiones();
    QObject::connect(pArbol, &QTreeWidget::currentItemChanged, pConexiones, avisa(Signal::ItemCambioSeleccionado));
    QObject::connect(pArbol, &QTreeWidget::itemClicked, pConexiones, avisa(Signal::ItemSimpleClick));
    QObject::connect(pArbol, &QTreeWidget::itemDoubleClicked, pConexiones, avisa(Signal::ItemDobleClick));
    QObject::connect(pArbol, &QTreeWidget::itemActivated, pConexiones, activa);
    // Asking for the modification form takes the same path as activating the item, and so raises
    // ItemActivado too. Deleting and adding, below, raise no event of their own here.
    QObject::connect(pArbol, &VTreeWidget::signalFormularioModificacion, pConexiones, activa);
    QObject::connect(pArbol, &VTreeWidget::signalFormularioBaja, pConexiones, [&formulario](QTreeWidgetItem *pItem) {
        AbreFichaDeItem(formulario, VTreeItemRegister::De(pItem), Patron::eBaja);
    });
    QObject::connect(pArbol, &VTreeWidget::signalFormularioAlta, pConexiones, [&formulario, pArbol](QTreeWidgetItem *pItem, int, Patron *pPatron) {
        AltaEnArbol(formulario, pArbol, pItem, pPatron);
    });
    return pArbol;
}

const VCTipoControlFormulario _formTreeWidget {CreaTreeWidget, nullptr, nullptr, nullptr, nullptr, nullptr, nullptr, true};
