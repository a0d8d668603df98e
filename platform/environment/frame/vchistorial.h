#pragma once
#include "editviews/base/edicion.h"
#include "shell/windows/vcview.h"
#include <QHash>
#include <QObject>
#include <functional>
#include <memory>

class QUndoCommand;
class QUndoStack;
class VCMapCaja;
class VCMapObjeto;
class VCVentanaEntorno;

// What "Deshacer" and "Rehacer" act on, wherever the focus is. Each edit view has its stack, and the project has one for its
// trees and for changes of objects whose editor is not open. Of the stacks of what is in sight (the project, the current
// view, the editor of the current object) the one with the latest step goes first.
class VCHistorial : public QObject, public VCView
{
    Q_OBJECT
public:
    explicit VCHistorial(VCVentanaEntorno &ventana);
    ~VCHistorial() override;

    QUndoStack *GetPilaProyecto() const { return m_pProyecto; }
    void AddPila(QUndoStack *pPila, VCMapObjeto *pEditado);
    void OlvidaCaja(VCMapCaja const *pCaja);             // the steps of the project in it

    QUndoStack *GetPilaDeshacer() const { return GetMasReciente(-1); }   // null with nothing to undo
    QUndoStack *GetPilaRehacer() const { return GetMasReciente(0); }
    void Deshacer();
    void Rehacer();
    void Junta(std::function<void()> const &haz);        // what it does is undone and done again along with the last step

    // Makes the steps that no edit view makes. Who makes his own sends his notices with this as the sender.
    void OnUpdateView(VCView *pEmisor, int nHint, void *p1, void *p2, void *p3, void *p4, void *p5, void *p6) override;

signals:
    void cambiado();

private:
    quint64 GetMomento(QUndoStack const *pPila, int nDesplazamiento) const;
    QUndoStack *GetMasReciente(int nDesplazamiento) const;
    void DaJuntos(int nDesplazamiento, void (QUndoStack::*pHaz)());
    void CompletaLoQueSeVa(QUndoStack const *pPila) const;
    void Da(QUndoStack *pPila, QUndoCommand const *pPaso, void (QUndoStack::*pHaz)());
    void SigueRenombrado(VCMapObjeto *pObjeto, std::optional<VCIdentificadorPrimario> const &idAntes);
    void Prepara(int nHint, void *p1, void *p2, void *p3);
    void Termina(VCMapObjeto *pObjeto);
    void Caduca(std::function<bool(QUndoCommand const *)> const &sobra, int nDesde = 0);
    void QuitaCaducados();

    VCVentanaEntorno &m_ventana;
    QUndoStack *m_pProyecto;                             // a child
    std::unique_ptr<QUndoCommand> m_pPendiente;          // from a notice before a change to the one after it
    QHash<QUndoCommand const *, quint64> m_momentos;     // when each step was last done or undone
    quint64 m_nMomento = 0;
    bool m_bJunta = false;                               // no new moment: steps of one moment go together
    VCNombreAnterior m_nombreAnterior;
    bool m_bEnProyecto = false;                          // its stack is undoing or redoing
};
