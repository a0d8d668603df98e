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

// What "Deshacer" and "Rehacer" act on. Each edit view has its stack, and the project has one for its trees and for changes of
// objects whose editor is not open. With the focus in an editor they take back only what was done to its object, or there; in
// the project's trees, lists of results and property sheet, the latest step of all that is in sight; in the trees and lists also
// what was done in the trees.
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
    void Junta(std::function<void()> const &haz);        // what it does is undone and done again along with the last change

    // Makes the steps that no edit view makes. Who makes his own sends his notices with this as the sender.
    void OnUpdateView(VCView *pEmisor, int nHint, void *p1, void *p2, void *p3, void *p4, void *p5, void *p6) override;

signals:
    void cambiado();

private:
    // nDesplazamiento: where a stack's next step lies from its index: -1 to undo, 0 to do again. nMomento: the number of what the
    // user did, undid or did again; its steps may lie in several stacks, and go together.
    QList<QUndoStack *> GetPilas() const;                // the project's and those of all open editors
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
    QUndoStack *m_pProyecto;                             // a child
    std::unique_ptr<QUndoCommand> m_pPendiente;          // from a notice before a change to the one after it
    struct Marca
    {
        quint64 nMomento = 0;                            // in which the step was last done or undone
        QPointer<QWidget> pDesde;                        // the view in which the user made it
    };
    QHash<QUndoCommand const *, Marca> m_marcas;
    quint64 m_nMomento = 0;
    quint64 m_nMomentoAntes = 0;                         // before the last change that was announced
    quint64 m_nMomentoNuevo = 0;                         // when a step was last made
    bool m_bJunta = false;                               // no new moment: steps of one moment go together
    VCNombreAnterior m_nombreAnterior;
    bool m_bEnProyecto = false;                          // its stack is undoing or redoing
    bool m_bQuitando = false;                            // it is dropping steps without running them
};
