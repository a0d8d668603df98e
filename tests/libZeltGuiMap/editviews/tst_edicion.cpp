// The base of the edit views, undo, and the clipboard.
#include "boxes/historiatablas.h"
#include "catalogue/data/tuboficha.h"
#include "catalogue/dictionary/campo.h"
#include "catalogue/dictionary/diccionario.h"
#include "catalogue/dictionary/historico.h"
#include "catalogue/dictionary/tabla.h"
#include "catalogue/forms/control.h"
#include "catalogue/processes/eventoconnect.h"
#include "catalogue/processes/eventoslot.h"
#include "catalogue/processes/instruccion.h"
#include "catalogue/processes/proceso.h"
#include "dialogosprueba.h"
#include "edicionprueba.h"
#include "editviews/base/vcmapobjetoeditview.h"
#include "editviews/base/vcmapobjetomodel.h"
#include "editviews/base/vcundocommandmo.h"
#include "editviews/base/vcundocommandproyecto.h"
#include "editviews/clipboard/vcmimedatamap.h"
#include "editviews/clipboard/vcportapapelesmap.h"
#include "libZeltBasica/catalogue/solucionprueba.h"
#include "libZeltBasica/processes/procesotexto.h"
#include "shell/windows/vcmainwindow.h"
#include <QAbstractItemModelTester>
#include <QClipboard>
#include <QComboBox>
#include <QToolBar>
#include <QTreeView>

using T = EMITipoMapObjeto;

static VCIdentificadorPrimario Id(char const *pszID) { return VCIdentificadorPrimario(pszID); }

// A view that shows nothing and only records what the base class asks of it: how often to rebuild
// itself and which object to select. Pila() opens the undo stack to the tests.
struct VistaPrueba : VCMapObjetoEditView
{
    using VCMapObjetoEditView::VCMapObjetoEditView;
    void Reset() override { nResets++; }
    void SelectMapObjeto(VCMapObjeto *pObjeto) override { pElegido = pObjeto; }
    QUndoStack &Pila() const { return *GetUndoStack(); }

    int nResets = 0;
    VCMapObjeto *pElegido = nullptr;
};

struct ModeloPrueba : VCMapObjetoModel
{
    explicit ModeloPrueba(QList<T> const &tipos = {})
    {
        headerLabels << "Id";
        m_aTiposCarpeta = tipos;
    }
    Qt::ItemFlags flags(QModelIndex const &index) const override         // QAbstractItemModelTester wants none for the root
    {
        return index.isValid() ? VCMapObjetoModel::flags(index) : Qt::ItemFlags();
    }
};

// Changes the object and notifies the views, as the property grid does.
template <typename Cambio> static void Modifica(VCMapObjeto *pObjeto, int nFila, EPropiedadComun eComun, Cambio cambio)
{
    // The first notice must precede the change, while the object still holds the value that undo
    // has to bring back. A common property goes in eComun with row -1; any other goes by its row,
    // with NingunaComun.
    NotificaAntesModificar(nullptr, pObjeto, nFila, eComun);
    cambio();
    NotificaModificado(nullptr, pObjeto, nFila, eComun);
}
static void Renombra(VCMapObjeto *pObjeto, char const *pszID)
{
    Modifica(pObjeto, -1, VCMapObjeto::Identificador, [&] { pObjeto->SetIdentificador(Id(pszID), false); });
}
static void Comenta(VCMapObjeto *pObjeto, QString const &szTexto)
{
    Modifica(pObjeto, -1, VCMapObjeto::Comentarios, [&] { pObjeto->SetComentarios(szTexto); });
}
// Deletes with the two notices that the views need. The first one names the object while it still
// exists. The second can only name its parent, which is therefore read before the deletion.
static void Borra(VCMapObjeto *pObjeto)
{
    VCMapObjeto *pPadre = pObjeto->GetObjetoPadre();
    VCView::NotificaUpdate(nullptr, VCView::eHintAntesEliminar, pObjeto);
    pObjeto->GetParent()->DeleteObjeto(pObjeto);
    VCView::NotificaUpdate(nullptr, VCView::eHintEliminado, pPadre);
}

// Writes a project folder as text, with subfolders in parentheses after their title. A folder
// Ventas that holds SOCIOS and follows PEDIDOS gives "PEDIDOS Ventas(SOCIOS)".
static QString Arbol(VCProyectoCarpeta const &carpeta)
{
    QStringList aszItems;
    for (VCProyectoItem const *pItem : carpeta.GetItems()) {
        auto const *pCarpeta = dynamic_cast<VCProyectoCarpeta const *>(pItem);
        aszItems.append(pCarpeta ? pCarpeta->m_szTitulo + "(" + Arbol(*pCarpeta) + ")" : pItem->m_id.GetTexto());
    }
    return aszItems.join(' ');
}

// Answers the dialog for unresolved references. For each row: the beginning of the choice,
// or null to leave the row as it is.
static void AlResolver(QStringList const &aszElecciones, bool bAceptar = true)
{
    // The handler runs later, when pasting opens the dialog, so it captures the choices by value.
    // Call AlResolver() before the paste that needs it.
    AlAbrirDialogo([=](QWidget *pDialogo) {
        auto *pArbol = pDialogo->findChild<QTreeView *>();
        // The choices go by row, so a dialog with more or fewer references than expected fails the
        // test.
        QCOMPARE(pArbol->model()->rowCount(), aszElecciones.size());
        for (int i = 0; i < aszElecciones.size(); i++) {
            const QModelIndex celda = pArbol->model()->index(i, 1);
            // The combo box exists only while its cell is being edited, so the cell is made
            // current before the box is fetched.
            pArbol->setCurrentIndex(celda);
            auto *pCombo = qobject_cast<QComboBox *>(pArbol->indexWidget(celda));
            QVERIFY(pCombo);
            if (!aszElecciones.at(i).isNull())
                pCombo->setCurrentIndex(pCombo->findText(aszElecciones.at(i), Qt::MatchStartsWith));
            // Leaving the cell makes the view commit the editor's value to the model and close it.
            // This also happens for a null choice, which shows that merely passing through a row
            // changes nothing.
            pArbol->setCurrentIndex(QModelIndex());
        }
        Boton(pDialogo, bAceptar ? "Aceptar" : "Cancelar")->click();
    });
}

// Tests how edit views turn notified changes into undo steps, and how objects are copied and
// pasted. Each test gets a new solution from init(): the box m_pDatos holds the tables CLIENTES
// and PEDIDOS, joined by a plural link, and the box m_pApp holds the form FRM_CLIENTES, whose one
// control shows "#NAME". Changes made through Modifica() or Borra() reach the views and become
// steps; changes made directly on an object don't, and several tests depend on this difference.
class tst_Edicion : public QObject
{
    Q_OBJECT
    VCMainWindow m_ventana {"Prueba"};
    // Keeps the solution alive for one test. The raw pointers below point into it and are set
    // again by init().
    std::unique_ptr<SolucionPrueba> m_pSolucion;
    VCMapCaja *m_pDatos, *m_pApp;
    // Undoing a deletion creates the object anew, so a test that deletes a table this way must
    // fetch its pointer again.
    VCMapObjeto *m_pClientes, *m_pPedidos, *m_pFormulario;

    // Makes a table with the fields ID and NAME and an index on the code. The plural and singular
    // names matter when pasting with renaming, which looks for them in the texts. The code field
    // is created before the index that uses it.
    VCMapObjeto *Maestra(char const *pszID, char const *pszPlural, char const *pszSingular)
    {
        VCMapObjeto *pTabla = m_pSolucion->Tabla(pszID);
        pTabla->SetNombre(pszPlural);
        SetNombreSingularTabla(pTabla, VCStringsMapIdiomas(pszSingular));
        CrearCampoCodigo(pTabla, EMIModoGenerarClaves::SiguienteAlUltimo);
        CrearCampoNombre(pTabla);
        CrearIndiceCodigo(pTabla);
        return pTabla;
    }
    // Looks the field up on each call, because undo can replace the object behind an identifier.
    // Gives the present one, so don't keep the result across an undo.
    VCMapObjeto *Campo(char const *pszID) const { return m_pClientes->GetObjeto(T::Campo, Id(pszID)); }
    VCMapObjeto *Control() const { return m_pFormulario->GetSublista(T::Control)->first(); }
    QString FormulaControl() const { return GetContenidoControl(Control()).GetFormula(); }
    // Pastes from the clipboard and returns the new objects, in the order in which they were
    // copied. An empty list means that nothing was pasted.
    static QList<VCMapObjeto *> Pega(VCContenedorMapObjetos *pEn, int nPosicion = -1, bool bRenombrar = false)
    {
        QList<VCMapObjeto *> pegados;
        const bool bPegado = GetPortaPapeles()->PegarTo(pEn, nPosicion, &pegados, nullptr, nullptr, bRenombrar);
        // QCOMPARE contains a plain return, which a function with a result can't have, hence the
        // lambda. A mismatch marks the test as failed, but Pega() still continues and returns the
        // list.
        [&] { QCOMPARE(bPegado, !pegados.isEmpty()); }();
        return pegados;
    }

private slots:
    void init()
    {
        m_pSolucion = std::make_unique<SolucionPrueba>();
        m_pDatos = m_pSolucion->pDatos;
        m_pApp = m_pSolucion->pAplicacion;
        m_pDatos->m_szNombre = "Datos";
        m_pClientes = Maestra("CLIENTES", "Clientes", "Cliente");
        m_pPedidos = Maestra("PEDIDOS", "Pedidos", "Pedido");
        // After this PEDIDOS has a pointer field and an index, both named CLIENTES, and CLIENTES
        // has one object of type Historico for the link. Many tests look for these by name or
        // count them.
        CrearEnlace(m_pClientes, m_pPedidos, true);
        m_pFormulario = m_pSolucion->Nuevo(T::Formulario, m_pClientes);
        m_pFormulario->SetIdentificador(Id("FRM_CLIENTES"), false);
        m_pFormulario->SetNombre("Ficha de clientes");
        SetTipoControl(m_pFormulario->NewObjeto(T::Control), EMITipoControl::NombreDeCampo);
        // The formula refers to the field NAME of CLIENTES by name, so it shows whether a rename,
        // or the undo of one, has reached the form.
        m_pFormulario->GetSublista(T::Control)->first()->SetDataPropiedad(FilaControl::Contenido, VCFormula("#NAME"));
    }
    void cleanup() { m_pSolucion.reset(); }

    // --- Edit views and undo

    void cambiosDeOtrosSonPasos()
    {
        VistaPrueba vista(m_pClientes), otra(m_pPedidos);
        const QByteArray baAntes = Contenido(m_pClientes);
        Modifica(Campo("NAME"), -1, VCMapObjeto::Nombre, [this] { Campo("NAME")->SetNombre("Razón"); });
        T eTipo = T::Campo;
        // Before an insertion there is no object to name yet, so the notice carries the parent and
        // the type. The step is accordingly called just "Crear Campo".
        VCView::NotificaUpdate(nullptr, VCView::eHintAntesInsertar, m_pClientes, &eTipo);
        // The field is created while the arguments are evaluated, thus after the first notice and
        // before this one is sent.
        VCView::NotificaUpdate(nullptr, VCView::eHintInsertado, SolucionPrueba::Campo(m_pClientes, "NIF", EMITipoCampo::Alfa40));
        VCView::NotificaUpdate(nullptr, VCView::eHintAntesOrdenFisico, m_pClientes);
        m_pClientes->MoverObjeto(Campo("NIF"), 1);
        VCView::NotificaUpdate(nullptr, VCView::eHintOrdenFisico, m_pClientes);
        Borra(Campo("NAME"));
        const QByteArray baDespues = Contenido(m_pClientes);

        QStringList aszPasos;
        for (int i = 0; i < vista.Pila().count(); i++)
            aszPasos.append(vista.Pila().text(i));
        QCOMPARE(aszPasos, QStringList({"Modificar nombre de Campo NAME", "Crear Campo", "Orden físico en Tabla CLIENTES", "Borrar Campo NAME"}));
        QCOMPARE(vista.nResets, 4);
        QCOMPARE(otra.Pila().count(), 0);

        // Clears the mark left by the changes above, so that the check below proves that undo sets
        // it.
        m_pDatos->SetUnModified();
        // Undoes the four steps from the last to the first. The rename of NAME is undone last,
        // which is why the view ends with that field selected.
        vista.Pila().setIndex(0);
        QCOMPARE(Contenido(m_pClientes), baAntes);
        QCOMPARE(vista.pElegido, Campo("NAME"));
        QCOMPARE(m_pClientes->GetNumeroObjetos(T::Historico), 1);
        QVERIFY(m_pDatos->IsModified());
        vista.Pila().setIndex(4);
        QCOMPARE(Contenido(m_pClientes), baDespues);
    }

    void deshacerMarcaLaCajaYGuardaLoCambiadoSinPaso()
    {
        VCMapObjeto *pTubo = m_pSolucion->Nuevo(T::TuboFicha, m_pClientes);
        VistaPrueba vista(pTubo);
        Comenta(pTubo, "uno");
        // Changed without notice, so there is no step for it. Undo has to store the object as it
        // is at that moment, name included, or redo would lose the name.
        pTubo->SetNombre("sin paso");
        m_pApp->SetUnModified();
        vista.Pila().undo();
        QVERIFY(m_pApp->IsModified());
        vista.Pila().redo();
        QCOMPARE(pTubo->GetNombre(), "sin paso");

        // With false the box can't be changed: undo leaves the comment at "uno". Set back to true
        // afterwards.
        m_pApp->m_bBloqueada = false;
        vista.Pila().undo();
        QCOMPARE(pTubo->GetComentarios(), "uno");
        m_pApp->m_bBloqueada = true;
    }

    // Two stacks meet here. The form's steps hold older contents that name the table and its
    // field, and the table's stack can rename both. Whatever the form brings back has to use the
    // names valid at that time, not those valid when the step was made.
    void deshacerUnRenombradoLlevaASusUsuarios()
    {
        VistaPrueba tabla(m_pClientes), formulario(m_pFormulario);
        const VCObjetoVivo pCampo = Campo("NAME");
        Comenta(m_pFormulario, "con el nombre viejo");
        // A rename to the same name leaves the form's steps alone. A real rename of its table, two
        // lines below, empties the form's stack.
        Renombra(m_pClientes, "CLIENTES");
        QCOMPARE(formulario.Pila().count(), 1);
        Renombra(m_pClientes, "SOCIOS");
        QCOMPARE(formulario.Pila().count(), 0);
        Renombra(pCampo, "RAZON");
        QCOMPARE(FormulaControl(), "#RAZON");

        Comenta(m_pFormulario, "con el nombre nuevo");
        Borra(m_pFormulario->GetSublista(T::Control)->first());              // now only undo steps refer to the field
        // Takes the field from RAZON back to NAME while the form has no control. The next undo
        // restores the control from a step stored with "#RAZON", and it must come out as "#NAME".
        tabla.Pila().undo();
        formulario.Pila().undo();
        QCOMPARE(FormulaControl(), "#NAME");
        formulario.Pila().undo();
        QCOMPARE(FormulaControl(), "#NAME");
        formulario.Pila().redo();
        QCOMPARE(m_pFormulario->GetComentarios(), "con el nombre nuevo");
        // Undoes the rename to SOCIOS. The lookup by identifier, the form's table and the project
        // tree must all go back to CLIENTES.
        tabla.Pila().undo();
        QCOMPARE(m_pDatos->GetObjeto(T::Tabla, Id("CLIENTES")), m_pClientes);
        QCOMPARE(static_cast<VCMapObjDeTabla *>(m_pFormulario)->GetTablaAsociada(), m_pClientes->GetFullID());
        QCOMPARE(Arbol(m_pDatos->m_carpetaProyecto), "CLIENTES PEDIDOS");
        // Undo may have replaced the field, and the VCObjetoVivo must follow it to the present
        // object.
        QCOMPARE(pCampo.Get(), Campo("NAME"));
        // Redoes both renames at once, SOCIOS and RAZON, and the form has to follow again.
        tabla.Pila().setIndex(3);
        QCOMPARE(FormulaControl(), "#RAZON");
        QCOMPARE(pCampo.Get(), Campo("RAZON"));
    }

    void deshacerUnaClaveLlevaASusPunteros()
    {
        VistaPrueba vista(m_pClientes);
        const auto longitudPuntero = [this] { return GetLongitudCampo(m_pPedidos->GetObjeto(T::Campo, Id("CLIENTES"))); };
        const int nAntes = longitudPuntero();
        Modifica(Campo("ID"), 11, VCMapObjeto::NingunaComun, [&] { SetLongitudCampo(Campo("ID"), nAntes + 1); });
        // Passes the new key length to the pointer field in PEDIDOS. The undo below gets no such
        // call, so it has to update the pointers by itself.
        m_pSolucion->pDatos->ArreglaInfoTablas(false);
        QCOMPARE(longitudPuntero(), nAntes + 1);
        vista.Pila().undo();
        QCOMPARE(longitudPuntero(), nAntes);
    }

    // A table's steps cover its triggers only as far as creating and deleting them goes. What
    // happens inside a trigger belongs to the trigger's own stack, and undoing another change of
    // the table must not touch it.
    void unTriggerTieneSuPropiaHistoria()
    {
        VistaPrueba tabla(m_pClientes);
        VCObjetoVivo pTrigger;
        {
            // The command is made before the trigger, so it knows the table without it. The block
            // makes the creation one step, closed before the next change.
            const VCUndoStacker paso(&tabla.Pila(), new VCUndoCommandMO(m_pClientes, "Nuevo trigger"));
            pTrigger = CrearTriggerTabla(m_pClientes, EMITipoTrigger::AltaAnterior);
        }
        Comenta(m_pClientes, "después del trigger");
        EscribeProceso(pTrigger, "Rem | uno\nRem | dos");
        // A QPointer, because the view is expected to be destroyed along with its trigger, and the
        // pointer then becomes null.
        const QPointer<VistaPrueba> pEditor = new VistaPrueba(pTrigger);
        Borra(pTrigger->GetSublista(T::Instruccion)->first());
        QCOMPARE(tabla.Pila().count(), 2);

        // Undoes the table's comment. The instruction deleted meanwhile stays deleted, so one is
        // left, and the trigger's own undo still works on it and gives two.
        tabla.Pila().undo();
        QCOMPARE(pEditor->GetMapObjeto(), m_pClientes->GetSubcaja(T::Trigger)->first());
        QCOMPARE(pTrigger->GetNumeroObjetos(T::Instruccion), 1);
        pEditor->Pila().undo();
        QCOMPARE(pTrigger->GetNumeroObjetos(T::Instruccion), 2);

        tabla.Pila().undo();
        QVERIFY(!pEditor && !pTrigger);
        // The trigger returns with the two instructions it had when its creation was undone, not
        // empty as it was when created.
        tabla.Pila().redo();
        QCOMPARE(m_pClientes->GetSubcaja(T::Trigger)->first()->GetNumeroObjetos(T::Instruccion), 2);
    }

    void deshacerNoCambiaCuandoSeDisparaUnTrigger()
    {
        VistaPrueba tabla(m_pClientes);
        const VCObjetoVivo pTrigger = CrearTriggerTabla(m_pClientes, EMITipoTrigger::AltaAnterior);
        Comenta(m_pClientes, "con el trigger en el alta");
        // Changes the trigger's type without notice, and its identifier follows to M1. Undoing the
        // table's comment must keep both, although the stored table had the trigger under its
        // former type.
        pTrigger->SetDataPropiedad(FilaTrigger::Tipo, static_cast<signed char>(EMITipoTrigger::ModificacionAnterior));
        tabla.Pila().undo();
        QCOMPARE(pTrigger->GetIdentificador(), Id("M1"));
        QCOMPARE(pTrigger->variantDataPropiedad(FilaTrigger::Tipo).toInt(), int(EMITipoTrigger::ModificacionAnterior));
    }

    // A form's event handlers are renamed after a step was stored. Undoing that step must keep the
    // present names, also in the connections that refer to the handlers.
    void deshacerDejaLosNombresDeLosManejadores()
    {
        VistaPrueba formulario(m_pFormulario);
        VCObjetoVivo aManejadores[2];
        for (int i = 0; i < 2; i++) {
            aManejadores[i] = m_pFormulario->NewObjeto(T::EventoSlot);
            // Different scripts, to tell the two handlers apart after the undo.
            SetFileScriptEventoSlot(aManejadores[i], QString("x = %1").arg(i));
            m_pFormulario->NewObjeto(T::EventoConnect)->SetDataPropiedad(FilaEventoConnect::ManejadorDeEvento, aManejadores[i]->GetIdentificador());
        }
        Comenta(m_pFormulario, "con los nombres de antes");
        // The new names sort in the opposite order to the handlers, so pairing old and new ones by
        // sorted name would exchange them.
        aManejadores[0]->SetIdentificador(Id("ZETA"), false);
        aManejadores[1]->SetIdentificador(Id("ALFA"), false);
        const QByteArray baAhora = Contenido(m_pFormulario);
        formulario.Pila().undo();
        // Undo has removed the comment. With it back in place the contents must be equal, so
        // nothing else has changed.
        m_pFormulario->SetComentarios("con los nombres de antes");
        QCOMPARE(Contenido(m_pFormulario), baAhora);
    }

    // The clipboard and an undo step both hold a pointer field with the old key length. The key
    // changes to 9 while they wait, and what either of them brings back must have length 9.
    void loQueVuelveApuntaALaClaveDeAhora()
    {
        VCMapObjeto *pPuntero = m_pPedidos->GetObjeto(T::Campo, Id("CLIENTES"));
        GetPortaPapeles()->CopiarFrom(pPuntero);
        QUndoStack pila;
        {
            auto *pComando = new VCUndoCommandProyecto(m_pDatos, VCUndoCommandProyecto::eBorrar);
            const VCUndoStacker paso(&pila, pComando);
            // Has to come before the deletion, while the table can still be stored.
            pComando->AddMOBorrado(m_pPedidos);
            Borra(m_pPedidos);
        }
        SetLongitudCampo(Campo("ID"), 9);
        pila.undo();
        m_pPedidos = m_pDatos->GetObjeto(T::Tabla, Id("PEDIDOS"));
        QCOMPARE(GetLongitudCampo(m_pPedidos->GetObjeto(T::Campo, Id("CLIENTES"))), 9);
        QCOMPARE(GetLongitudCampo(Pega(m_pPedidos).value(0)), 9);
    }

    void pasosDelProyecto()
    {
        QUndoStack pila;
        VCProyectoCarpeta *pCarpeta = m_pDatos->NewCarpetaProyecto();
        pCarpeta->m_szTitulo = "Ventas";
        // CLIENTES moves into the folder Ventas, so the tree reads "PEDIDOS Ventas(CLIENTES)".
        // This shows later whether a restored table returns to its former place.
        m_pDatos->m_carpetaProyecto.MoveItemTo(T::Tabla, Id("CLIENTES"), pCarpeta, -1);
        const QByteArray baPedidos = Contenido(m_pPedidos);
        {
            auto *pComando = new VCUndoCommandProyecto(m_pDatos, VCUndoCommandProyecto::eBorrar);
            const VCUndoStacker paso(&pila, pComando);
            pComando->AddMOBorrado(m_pPedidos);
            Borra(m_pPedidos);
        }
        QCOMPARE(pila.undoText(), "Borrar objeto(s) de Datos");
        pila.undo();
        m_pPedidos = m_pDatos->GetObjeto(T::Tabla, Id("PEDIDOS"));
        QCOMPARE(Contenido(m_pPedidos), baPedidos);
        // Bringing back PEDIDOS also restores the link on the side of CLIENTES.
        QCOMPARE(m_pClientes->GetNumeroObjetos(T::Historico), 1);

        // One view shows the table that redo will delete, the other an object that uses this
        // table. The first must lose its object and the second be rebuilt once.
        VistaPrueba deLaBorrada(m_pPedidos), deUnUsuario(m_pSolucion->Nuevo(T::Rejilla, m_pPedidos));
        // Renamed between undo and redo. The project steps concern PEDIDOS only, so they must
        // leave the new name in the tree.
        m_pClientes->SetIdentificador(Id("SOCIOS"), false);
        pila.redo();
        QVERIFY(!deLaBorrada.GetMapObjeto());
        QCOMPARE(deUnUsuario.nResets, 1);
        QCOMPARE(Arbol(m_pDatos->m_carpetaProyecto), "Ventas(SOCIOS)");
        QCOMPARE(m_pClientes->GetNumeroObjetos(T::Historico), 0);
        pila.undo();
        QCOMPARE(Arbol(m_pDatos->m_carpetaProyecto), "PEDIDOS Ventas(SOCIOS)");
    }

    void loCreadoVuelveComoSeDejo()
    {
        QUndoStack pila;
        auto *pComando = new VCUndoCommandProyecto(m_pApp, VCUndoCommandProyecto::eCrear);
        VCMapObjeto *pProceso = m_pApp->NewObjeto(T::Proceso);
        pComando->AddMOCreado(pProceso);
        // QUndoStack::push() calls redo() at once. The process already exists by then, so this
        // first call must not create a second one.
        pila.push(pComando);
        // Renamed after the step was pushed. Undo has to remember the process as it is now, so
        // that redo brings back CIERRE.
        pProceso->SetIdentificador(Id("CIERRE"), false);
        pila.undo();
        QCOMPARE(Arbol(m_pApp->m_carpetaProyecto), "FRM_CLIENTES");
        pila.redo();
        QCOMPARE(Arbol(m_pApp->m_carpetaProyecto), "FRM_CLIENTES CIERRE");
    }

    void propiedadCopiadaALaSeleccion()
    {
        VistaPrueba vista(m_pClientes);
        Campo("ID")->SetComentarios("igual");
        VCMapObjeto *pIndice = m_pClientes->GetSubcaja(T::Indice)->first();
        // A selection of NAME alone, without the field ID that was changed, stays as it is.
        vista.ModificaMapObjetos({Campo("NAME")}, Campo("ID"), -1, VCMapObjeto::Comentarios);
        QCOMPARE(Campo("NAME")->GetComentarios(), "");
        // With ID in the selection its comment goes to the other field, but not to the index,
        // which is of another type.
        vista.ModificaMapObjetos({Campo("NAME"), Campo("ID"), pIndice}, Campo("ID"), -1, VCMapObjeto::Comentarios);
        QCOMPARE(Campo("NAME")->GetComentarios(), "igual");
        QCOMPARE(pIndice->GetComentarios(), "");
    }

    // The first pass leaves the bar on the left and hidden. The second adds it at the top, and
    // OnViewCreated() must move it to the left, where it was, but show it all the same.
    void barrasDondeSeDejaron()
    {
        for (Qt::ToolBarArea eArea : {Qt::LeftToolBarArea, Qt::TopToolBarArea}) {
            VistaPrueba vista(m_pClientes);
            auto *pBarra = new QToolBar;
            // Qt recognises a tool bar in a saved window state by its object name.
            pBarra->setObjectName("Barra");
            vista.addToolBar(eArea, pBarra);
            vista.OnViewCreated();
            QCOMPARE(vista.toolBarArea(pBarra), Qt::LeftToolBarArea);
            QVERIFY(!pBarra->isHidden());
            pBarra->hide();
        }
    }

    void modeloDeSubObjetos()
    {
        ModeloPrueba modelo({T::Historico, T::Campo});
        // Checks the model whenever it signals a change, so it has to exist before the object is
        // set.
        const QAbstractItemModelTester probador(&modelo);
        modelo.SetMapObjeto(m_pClientes);
        // The folder of fields comes first although the constructor was given Historico first, so
        // the order of that list doesn't decide the rows.
        const QModelIndex campos = modelo.index(0, 0), historicos = modelo.index(1, 0);
        QCOMPARE(campos.data().toString(), "Campos");
        VCMapObjeto *pNuevo = modelo.NewMapObjetoHermano(Campo("NAME"), 1);
        QCOMPARE(m_pClientes->LocalizaObjeto(pNuevo), 1);
        QList<VCMapObjeto *> objetos;
        // Of these four indexes only the new field remains: the folder stands for no object, the
        // repeated index counts once, and the link is left out.
        modelo.GetMapObjetos({campos, modelo.index(1, 0, campos), modelo.index(1, 0, campos), modelo.index(0, 0, historicos)}, objetos, false);
        QCOMPARE(objetos, {pNuevo});
        QVERIFY(modelo.DeleteMapObjeto(modelo.index(1, 0, campos)));
        QCOMPARE(modelo.rowCount(campos), m_pClientes->GetNumeroObjetos(T::Campo));

        // Discards the link objects while the model still has a row for one. The model must then
        // answer null and not a pointer to a deleted object.
        GetEstibador()->ReinitHistoricos();
        QVERIFY(!modelo.GetMapObjeto(modelo.index(0, 0, historicos)));
        // In this state the model must refuse to create or delete anything.
        m_pDatos->m_bBloqueada = false;
        QVERIFY(!modelo.NewMapObjeto(T::Campo) && !modelo.DeleteMapObjeto(modelo.index(0, 0, campos)));
        m_pDatos->m_bBloqueada = true;
    }

    // Two plural links lead from a customer to his orders. A field that refers to the second link follows it when it is
    // renamed, and refers to nothing after the link was deleted.
    void quienNombraUnEnlacePluralSigueConEl()
    {
        RenuevaHistoricos();
        QCOMPARE(GetParrafoUsuarios({m_pPedidos}), QString());       // the automatic link doesn't count
        CrearEnlace(m_pClientes, m_pPedidos, true);
        // The second link has just added its index to PEDIDOS as the last one.
        VCMapObjeto *pIndice = GetIndice(m_pPedidos, NumeroIndices(m_pPedidos) - 1);
        VCMapObjeto *pSingular = CrearCampo(m_pClientes, EMITipoCampo::PunteroVirtual, "Ultimo");
        pSingular->SetDataPropiedad(FilaCampo::TipoDeEnlace, static_cast<signed char>(EMITipoCampoPuntero::SingularPorPosicion));
        pSingular->SetDataPropiedad(FilaCampo::EnlacePlural, Id("PEDIDOS1"));
        // Rebuilds the links and returns the index of the one that the field refers to, or an
        // empty identifier when it refers to none. The index identifies the link even when tables
        // and links change their names.
        const auto getIndice = [&] {
            RenuevaHistoricos();
            VCMapObjeto const *pEnlace = m_pClientes->GetObjeto(T::Historico, GetIDHistoricoDeSingularCampo(pSingular));
            return pEnlace ? GetIndiceHistorico(pEnlace) : VCIdentificadorPrimario();
        };
        QCOMPARE(getIndice(), pIndice->GetIdentificador());
        // The renames are chosen to cause confusion. ZZZ and AAA move the index to either end of
        // the sorted order, and PEDIDOS1 gives the table the name by which the field first
        // referred to the link.
        for (auto const &[pRenombrado, pszID] : std::initializer_list<std::pair<VCMapObjeto *, char const *>> {
                 {pIndice, "ZZZ"}, {m_pPedidos, "PEDIDOS1"}, {m_pClientes, "SOCIOS"}, {m_pPedidos, "PEDIDOS"}, {pIndice, "AAA"}}) {
            QVERIFY(pRenombrado->SetIdentificador(Id(pszID), false));
            QCOMPARE(getIndice(), pIndice->GetIdentificador());
        }
        VCMapObjeto *pPrimero = m_pPedidos->GetObjeto(T::Indice, Id("CLIENTES"));
        // Runs a check while an index is missing. The command stores the index before the
        // deletion, and its undo() puts it back, without any stack.
        const auto sinIndice = [&](VCMapObjeto *pBorrado, std::function<void()> const &prueba) {
            VCUndoCommandMO paso(pBorrado, VCUndoCommandMO::eBorrar);
            Borra(pBorrado);
            prueba();
            paso.undo();
        };
        QVERIFY(GetParrafoUsuarios({pIndice}).contains("SOCIOS") && !GetParrafoUsuarios({pPrimero}).contains("SOCIOS"));
        // Deleting the first link's index leaves one plural link, and the field must not lose its
        // own.
        sinIndice(pPrimero, [&] { QCOMPARE(getIndice(), Id("AAA")); });
        sinIndice(m_pPedidos->GetObjeto(T::Indice, Id("AAA")), [&] {
            VCMapObjeto *pNuevo = CrearIndice(m_pPedidos, EMITipoIndice::AceptaRepetidas);
            // This index uses the pointer field of the first link. The field must not take it for
            // the lost one, not even when it gets the lost index's name AAA just below.
            CrearParteIndiceCampoCompleto(pNuevo, m_pPedidos->GetObjeto(T::Campo, Id("CLIENTES")));
            QCOMPARE(getIndice(), Id(""));
            QCOMPARE(m_pClientes->GetNumeroObjetos(T::Historico), 2);
            QVERIFY(pNuevo->SetIdentificador(Id("AAA"), false));
            QCOMPARE(getIndice(), Id(""));
            QVERIFY(pNuevo->SetIdentificador(Id("BBB"), false) && m_pPedidos->DeleteObjeto(pNuevo));
            pNuevo = CrearIndice(m_pPedidos, EMITipoIndice::AceptaRepetidas);            // uses the same field as the deleted index
            CrearParteIndiceCampoCompleto(pNuevo, m_pPedidos->GetObjeto(T::Campo, Id("CLIENTES1")));
            QCOMPARE(getIndice(), pNuevo->GetIdentificador());
            // Removed before sinIndice() restores AAA, so that the two indexes on CLIENTES1 never
            // exist together.
            QVERIFY(m_pPedidos->DeleteObjeto(pNuevo));
        });
        QCOMPARE(getIndice(), Id("AAA"));
    }

    // --- Clipboard

    void formato()
    {
        VCMimeDataMap datos;
        datos.SetMapObjetos({});
        // Pins the exact bytes written for an empty list, so an accidental change of the format
        // shows up here.
        QCOMPARE(datos.data("VCMap/aMapObjetos").toHex(), "da1a0000001100000000000000");
        QVERIFY(datos.hasFormat("VCMap/aCarpetas") && !datos.hasFormat("vcmap/amapobjetos"));
        QVERIFY(!datos.EsValidoParaContenedor(m_pDatos, false));
        // 65536 objects, one more than 16 bits can count, are refused.
        QVERIFY(!datos.SetMapObjetos(QVector<VCMapObjeto *>(0x10000, m_pClientes).toList()));

        GetPortaPapeles()->CopiarFrom(m_pClientes->GetSubcaja(T::Historico)->first());
        QVERIFY(GetPortaPapeles()->EsValidoParaContenedor(m_pPedidos, false));
        QVERIFY(!GetPortaPapeles()->EsValidoParaContenedor(m_pPedidos, true));
        GetPortaPapeles()->CopiarFrom(m_pClientes);
        QVERIFY(GetPortaPapeles()->EsValidoParaContenedor(m_pDatos, true));
        QVERIFY(!GetPortaPapeles()->EsValidoParaContenedor(m_pApp, true));
        // Plain text replaces the copied objects, even if it spells a table's name, and pasting
        // must then do nothing.
        QGuiApplication::clipboard()->setText("CLIENTES");
        QVERIFY(!GetPortaPapeles()->EsValidoParaContenedor(m_pDatos, true));
        QVERIFY(Pega(m_pDatos).isEmpty());
    }

    // Data that ends too early must be refused without changing the box. The test tries every
    // shorter length, and only the one that leaves out exactly the last part may succeed.
    void cortadoNoPegaNada()
    {
        VCMimeDataMap entero;
        entero.SetMapObjetos({m_pPedidos, m_pSolucion->Tabla("OTRA")});
        const QByteArray baDatos = entero.data("VCMap/aMapObjetos");
        QByteArray baOrigenes;                               // older versions end before this part
        VCFlujo flujo(&baOrigenes, QIODevice::WriteOnly);
        // Writes the last part by itself, only to learn its size and so where the older format
        // ends.
        flujo << GetOrigenes(m_pPedidos).toVariantMap() << GetOrigenes(m_pSolucion->Tabla("OTRA")).toVariantMap();
        const int nSinOrigenes = baDatos.size() - baOrigenes.size();
        const auto pega = [&](int n) {
            VCMimeDataMap cortado;
            cortado.setData("VCMap/aMapObjetos", baDatos.left(n));
            return cortado.CargaMapObjetos(m_pDatos, -1, nullptr, nullptr, false, nullptr, nullptr);
        };
        m_pDatos->SetUnModified();
        for (int n = 0; n < baDatos.size(); n++)
            QVERIFY2(n == nSinOrigenes || !pega(n), QByteArray::number(n));
        // Checked before the one successful paste below. It shows that the failed ones left
        // nothing behind, not even the mark of a change.
        QVERIFY(!m_pDatos->IsModified());
        const int nTablas = m_pDatos->GetSubcaja(T::Tabla)->size();
        QVERIFY(pega(nSinOrigenes));
        QCOMPARE(m_pDatos->GetSubcaja(T::Tabla)->size(), nTablas + 2);
    }

    void losPegadosSeApuntanEntreSi()
    {
        // The orders are copied before the customers, so the pointer in the first table refers to
        // one that is pasted after it.
        GetPortaPapeles()->CopiarFrom({m_pPedidos, m_pClientes});
        Pega(m_pDatos);
        const QList<VCMapObjeto *> pegados = Pega(m_pDatos);
        QCOMPARE(Arbol(m_pDatos->m_carpetaProyecto), "CLIENTES PEDIDOS PEDIDOS1 CLIENTES1 PEDIDOS2 CLIENTES2");
        // The copied pointer must lead to the customers pasted with it and not to those already
        // there, whose number of links also stays at one.
        QCOMPARE(GetMapTablaEnlazada(pegados.at(0)->GetObjeto(T::Campo, Id("CLIENTES"))), pegados.at(1));
        QCOMPARE(pegados.at(1)->GetNumeroObjetos(T::Historico), 1);
        QCOMPARE(m_pClientes->GetNumeroObjetos(T::Historico), 1);

        GetPortaPapeles()->CopiarFrom({Campo("NAME"), CrearIndiceNombre(m_pClientes)});
        const QList<VCMapObjeto *> hermanos = Pega(m_pClientes);
        // The same inside one table: the pasted index uses the pasted field NAME1 and not NAME.
        QCOMPARE(GetMapCampoParte(GetParteIndice(hermanos.at(1), 0)), Campo("NAME1"));
    }

    // These identifiers have a meaning, so a copy gets a free one. When none is free, pasting isn't offered.
    void pegadosConOtroSentido_data()
    {
        QTest::addColumn<int>("tipo");
        QTest::addColumn<int>("caben");
        // "caben" is how many objects of the type fit in one parent before the identifiers run
        // out.
        QTest::newRow("trigger") << int(T::Trigger) << NumeroTiposTrigger;
        QTest::newRow("part of a protocol") << int(T::Intercomunicador) << 2;
        QTest::newRow("code of a static table") << int(T::TablaEstaticaItem) << 35;
    }
    // Fills a parent completely, so that a copy of its first object finds no free identifier.
    // After the last object is deleted one is free again, and the copy must take that identifier
    // together with the property value that belongs to it.
    void pegadosConOtroSentido()
    {
        QFETCH(int, tipo);
        QFETCH(int, caben);
        const auto eTipo = T(tipo);
        VCMapObjeto *pPadre = eTipo == T::Trigger ? m_pClientes
            : eTipo == T::Intercomunicador ? m_pApp->NewObjeto(T::ProtocoloTCP) : m_pDatos->NewObjeto(T::TablaEstatica);
        VCMapObjeto *pUltimo = nullptr;
        for (int i = 0; i < caben; i++)
            pUltimo = pPadre->NewObjeto(eTipo);
        const QList<VCIdentificadorPrimario> ids = pPadre->GetSubcaja(eTipo)->keys();
        const int nValor = pUltimo->variantDataPropiedad(0).toInt();
        GetPortaPapeles()->CopiarFrom(*pPadre->GetSubcaja(eTipo)->begin());
        QVERIFY(!GetPortaPapeles()->EsValidoParaContenedor(pPadre, true));
        QVERIFY(Pega(pPadre).isEmpty());
        pPadre->DeleteObjeto(pUltimo);
        const QList<VCMapObjeto *> pegados = Pega(pPadre);
        QCOMPARE(pPadre->GetSubcaja(eTipo)->keys(), ids);
        QCOMPARE(pegados.value(0)->variantDataPropiedad(0).toInt(), nValor);
    }

    void unMaestroViajaSinSusEnlacesPlurales()
    {
        SolucionPrueba otra;
        GetPortaPapeles()->CopiarFrom(m_pClientes);
        // The other solution has no PEDIDOS. A plural link that travelled along would be an
        // unresolved reference and open the dialog.
        QCOMPARE(Pega(otra.pDatos).size(), 1);           // pasted without a question
    }

    void trasUnaLinea()
    {
        VCMapObjeto *pProceso = m_pApp->NewObjeto(T::Proceso);
        pProceso->DeleteAllObjetos();
        EscribeProceso(pProceso, "Rem | a\nRem | b\nRem | c\nRem | d");
        // A copy of the list, so the positions used below still mean the first four lines after
        // pasting.
        const QList<VCMapObjeto *> lineas = *pProceso->GetSublista(T::Instruccion);
        GetPortaPapeles()->CopiarFrom(lineas.mid(0, 2));
        QVERIFY(GetPortaPapeles()->PegarTo(pProceso, *lineas.at(2), nullptr, nullptr, nullptr, false));
        // Position 50 is beyond the end, so the lines are appended. "ab" pasted after c gives
        // "abcabd", and this paste makes it "abcabdab".
        Pega(pProceso, 50);
        QString szTextos;
        for (VCMapObjeto const *pLinea : *pProceso->GetSublista(T::Instruccion))
            szTextos += pLinea->variantDataPropiedad(FilaInstruccion::Parametro1).toString();
        QCOMPARE(szTextos, "abcabdab");
    }

    void referenciasSinResolver_data()
    {
        QTest::addColumn<QString>("eleccion");
        QTest::addColumn<QString>("tabla");
        // A null text, not an empty one: AlResolver() opens the row's editor but chooses nothing.
        QTest::newRow("passed through: kept") << QString() << "CLIENTES";
        QTest::newRow("none: emptied") << ".Ninguno" << "";
        QTest::newRow("another one") << "SOCIOS" << "SOCIOS";
    }
    void referenciasSinResolver()
    {
        QFETCH(QString, eleccion);
        QFETCH(QString, tabla);
        GetPortaPapeles()->CopiarFrom(m_pFormulario);
        // Renamed after copying, so the clipboard still says CLIENTES, which no longer exists, and
        // pasting has to ask.
        m_pClientes->SetIdentificador(Id("SOCIOS"), false);
        // Cancelling the dialog must cancel the whole paste.
        AlResolver({eleccion}, false);
        QVERIFY(Pega(m_pApp).isEmpty());
        AlResolver({eleccion});
        auto const *pPegado = static_cast<VCMapObjDeTabla *>(Pega(m_pApp).value(0));
        // The table's identifier follows the @ of the full ID; an emptied reference gives an empty
        // text.
        QCOMPARE(pPegado->GetTablaAsociada().GetTexto().section('@', 1), tabla);
    }

    void cadaReferenciaSeSustituyeUnaVez_data()
    {
        QTest::addColumn<QString>("segunda");
        QTest::newRow("a chain") << "SOCIOS";
        QTest::newRow("a swap") << "CLIENTES";
    }
    // The two references are answered together: CLIENTES becomes PEDIDOS, and PEDIDOS becomes
    // SOCIOS or CLIENTES. Replacing them one after the other would carry the first on from PEDIDOS
    // to the second answer. The tables still exist, so it is the paste with renaming that opens
    // the dialog here.
    void cadaReferenciaSeSustituyeUnaVez()
    {
        QFETCH(QString, segunda);
        Maestra("SOCIOS", "Socios", "Socio");
        VCMapObjeto *pTubo = m_pSolucion->Nuevo(T::TuboFicha, m_pClientes);
        pTubo->SetDataPropiedad(FilaTuboFicha::TablaDestino, m_pPedidos->GetFullID());
        GetPortaPapeles()->CopiarFrom(pTubo);
        AlResolver({"PEDIDOS", segunda});
        auto const *pPegado = static_cast<VCMapObjDeTabla *>(Pega(m_pApp, -1, true).value(0));
        QCOMPARE(pPegado->GetTablaAsociada(), m_pPedidos->GetFullID());
        QCOMPARE(pPegado->GetObjetoPropiedad(FilaTuboFicha::TablaDestino)->GetIdentificador().GetTexto(), segunda);
    }

    // Pasting with renaming and another table chosen also adapts the texts: the folder title, the
    // form's identifier and its name go from customers to orders, and "clientes" in lower case
    // becomes "pedidos" in lower case.
    void pegarComoOtraTabla()
    {
        VCProyectoCarpeta &raiz = m_pApp->m_carpetaProyecto;
        VCProyectoCarpeta *pCarpeta = raiz.NewCarpeta();
        pCarpeta->m_szTitulo = "Clientes";
        raiz.MoveItemTo(T::Formulario, Id("FRM_CLIENTES"), pCarpeta, -1);
        GetPortaPapeles()->CopiarFrom({m_pFormulario}, {pCarpeta}, m_pApp);
        QList<VCMapObjeto *> pegados;
        AlResolver({"PEDIDOS"});
        QVERIFY(GetPortaPapeles()->PegarTo(m_pApp, -1, &pegados, &raiz, nullptr, true));
        QCOMPARE(Arbol(raiz), "Clientes(FRM_CLIENTES) Pedidos(FRM_PEDIDOS)");
        // The pasted folder isn't in the list, which holds only objects.
        QCOMPARE(pegados.size(), 1);
        QCOMPARE(pegados.first()->GetNombre(), "Ficha de pedidos");

        GetPortaPapeles()->CopiarFrom(m_pFormulario);
        // Without renaming the form keeps its table and gets the next free identifier, inside the
        // folder given as the target.
        QVERIFY(GetPortaPapeles()->PegarTo(m_pApp, -1, nullptr, pCarpeta, nullptr, false));
        QCOMPARE(Arbol(*pCarpeta), "FRM_CLIENTES FRM_CLIENTES1");
    }

    // The singular name is "Vehículo" but identifiers are written without the accent. F_VEHICULO
    // must still be recognised as containing it and become F_CLIENTE.
    void unAcentoNoImpideLlamarseComoLaOtraTabla()
    {
        Maestra("VEHICULOS", "Vehículos", "Vehículo");
        m_pFormulario->SetIdentificador(Id("F_VEHICULO"), false);
        static_cast<VCMapObjDeTabla *>(m_pFormulario)->SetTablaAsociada(m_pDatos->GetObjeto(T::Tabla, Id("VEHICULOS"))->GetFullID());
        Control()->SetDataPropiedad(FilaControl::Contenido, VCFormula());
        GetPortaPapeles()->CopiarFrom(m_pFormulario);
        AlResolver({"CLIENTES"});
        QCOMPARE(Pega(m_pApp, -1, true).value(0)->GetIdentificador(), Id("F_CLIENTE"));
    }

    // "(CurrentProject)" would mean another project there.
    void unScriptPegadoEnOtroProyectoSigueSiendoElSuyo()
    {
        VCMapObjeto *pProceso = m_pApp->NewObjeto(T::Proceso);
        pProceso->SetDataPropiedad(FilaProceso::FicheroScript, QString("(CurrentProject)/a.js"));
        GetPortaPapeles()->CopiarFrom(pProceso);
        SolucionPrueba otra;
        // In another project the placeholder is replaced by the ID of the project it was copied
        // from. Within the same project it stays.
        QCOMPARE(Pega(otra.pAplicacion).value(0)->variantDataPropiedad(FilaProceso::FicheroScript).toString(), m_pApp->m_szID + "/a.js");
        QCOMPARE(Pega(m_pApp).value(0)->variantDataPropiedad(FilaProceso::FicheroScript).toString(), QString("(CurrentProject)/a.js"));
    }

    void nombresDeOtraTabla_data()
    {
        QTest::addColumn<bool>("identificador");
        QTest::addColumn<QStringList>("caso");                           // text, old name, new name, result
        // The text to change serves as the name of the test row too. The flag selects CambiaId()
        // for identifiers or CambiaNombre() for names.
        const auto fila = [](bool bID, QStringList const &caso) { QTest::newRow(qPrintable(caso.first())) << bID << caso; };
        fila(true, {"CLIENTES_LIN", "CLIENTES", "SOCIOS", "SOCIOS_LIN"});
        fila(true, {"SUBCLIENTES", "CLIENTES", "SOCIOS", "SUBSOCIOS"});
        // The old name must end at an underscore or at the end of the identifier. Something may
        // precede it, as in SUBCLIENTES.
        fila(true, {"CLIENTESX", "CLIENTES", "SOCIOS", "CLIENTESX"});
        // Only the final A is replaced, not the letters inside LISTADO or MENSUAL, and the A in
        // the inserted SUB_A isn't replaced again.
        fila(true, {"LISTADO_MENSUAL_DE_A", "A", "SUB_A", "LISTADO_MENSUAL_DE_SUB_A"});
        // Each occurrence keeps its own case: all capitals, a capital first letter, or lower case.
        fila(false, {"CLIENTES, Clientes y clientes", "Clientes", "Socios", "SOCIOS, Socios y socios"});
        fila(false, {"Subclientes", "Clientes", "Socios", "Subclientes"});
        // Parentheses in the old name, and the bar in the next row, are ordinary characters and
        // not parts of a search pattern.
        fila(false, {"Ver Precio (sin IVA) aquí", "Precio (sin IVA)", "Coste", "Ver Coste aquí"});
        fila(false, {"A y B", "A|B", "C", "A y B"});
    }
    void nombresDeOtraTabla()
    {
        QFETCH(bool, identificador);
        QFETCH(QStringList, caso);
        if (identificador)
            VCMimeDataMap::CambiaId(caso[0], caso.at(1), caso.at(2));
        else
            VCMimeDataMap::CambiaNombre(caso[0], caso.at(1), caso.at(2));
        QCOMPARE(caso.at(0), caso.at(3));
    }
};

QTEST_MAIN(tst_Edicion)
#include "tst_edicion.moc"
