#pragma once
#include "editviews/base/edicion.h"
#include "shell/windows/vcview.h"
#include <QHash>
#include <QObject>
#include <QPointer>
#include <functional>
#include <memory>

class QUndoCommand;
class QUndoStack;
class VCMapCaja;
class VCMapObjeto;
class VCVentanaEntorno;

// Selects the step for "Deshacer" and "Rehacer". Each edit view has an undo stack. The project has one for changes in
// its trees and of objects whose editor isn't open. The focus decides what is undone. In an editor: only changes of its
// object, or made in this editor. In the project's trees, a list of results or the property grid: the latest step of
// the project, the current object or the current view. In the trees and lists also: steps in the stacks of other
// editors, if they weren't made in an editor.
class VCHistorial : public QObject, public VCView
{
    Q_OBJECT
public:
    explicit VCHistorial(VCVentanaEntorno &ventana);
    ~VCHistorial() override;

    QUndoStack *GetPilaProyecto() const { return m_pProyecto; }
    void AddPila(QUndoStack *pPila, VCMapObjeto *pEditado);
    void OlvidaCaja(VCMapCaja const *pCaja);             // drops the project's steps for this box

    QUndoStack *GetPilaDeshacer() const { return GetMasReciente(-1); }   // null if there is nothing to undo
    QUndoStack *GetPilaRehacer() const { return GetMasReciente(0); }
    void Deshacer();
    void Rehacer();
    void Junta(std::function<void()> const &haz);        // runs haz: its changes are undone together with the last one

    // Creates the steps for changes that no edit view records. Code that creates its own steps
    // notifies the views with this object as the sender.
    void OnUpdateView(VCView *pEmisor, int nHint, void *p1, void *p2, void *p3, void *p4, void *p5, void *p6) override;

signals:
    void cambiado();

private:
    // nDesplazamiento: place of a stack's next step, counted from its index: -1 to undo, 0 to redo. nMomento: number of an
    // action of the user (a change, undo or redo). Its steps can be in several stacks, and are undone together.
    QList<QUndoStack *> GetPilas() const;                // of the project and of all open editors
    quint64 GetMomento(QUndoStack const *pPila, int nDesplazamiento) const;
    QUndoStack *GetMasReciente(int nDesplazamiento) const;
    QUndoCommand const *GetEscritoDespues(QUndoStack const *pPila, QUndoCommand const *pPaso) const;
    QUndoCommand const *GetLoQueVaAntes(int nDesplazamiento, quint64 nMomento) const;
    void DaJuntos(int nDesplazamiento, void (QUndoStack::*pHaz)());
    void CompletaLoQueSeVa(QUndoStack const *pPila) const;
    void DaPaso(QUndoStack *pPila, QUndoCommand const *pPaso, void (QUndoStack::*pHaz)());
    void SigueRenombrado(VCMapObjeto *pObjeto, std::optional<VCIdentificadorPrimario> const &idAntes);
    void Prepara(int nHint, void *p1, void *p2, void *p3);
    void Termina(VCMapObjeto *pObjeto);
    void Caduca(std::function<bool(QUndoCommand const *)> const &sobra, int nDesde = 0);
    void QuitaCaducados();

    VCVentanaEntorno &m_ventana;
    QUndoStack *m_pProyecto;                             // child
    std::unique_ptr<QUndoCommand> m_pPendiente;          // step being made: from the notice before a change to the one after
    struct Marca
    {
        quint64 nMomento = 0;                            // when the step was last done or undone
        QPointer<QWidget> pDesde;                        // view in which the user made the change
    };
    QHash<QUndoCommand const *, Marca> m_marcas;
    quint64 m_nMomento = 0;
    quint64 m_nMomentoAntes = 0;                         // m_nMomento before the last change
    quint64 m_nMomentoNuevo = 0;                         // m_nMomento of the latest new step
    bool m_bJunta = false;                               // True: further steps get the same m_nMomento
    VCNombreAnterior m_nombreAnterior;
    bool m_bEnProyecto = false;                          // True: m_pProyecto is undoing or redoing
    bool m_bQuitando = false;                            // True: dropping obsolete steps without executing them
};
