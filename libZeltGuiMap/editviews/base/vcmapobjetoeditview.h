#pragma once
#include "edicion.h"
#include "objetovivo.h"
#include "shell/windows/vcview.h"
#include <QMainWindow>

class QUndoStack;
class VCUndoCommandMO;

// Base of the windows that edit one map object. Reads the object again when another view changes something
// that concerns it, and puts changes that other views make inside the object on the undo stack. For its own
// changes a view pushes an undo command itself.
class VCMapObjetoEditView : public QMainWindow, public VCView
{
    Q_OBJECT
public:
    explicit VCMapObjetoEditView(VCMapObjeto *pMapObjeto, QWidget *pParent = nullptr, Qt::WindowFlags flags = Qt::WindowFlags());
    ~VCMapObjetoEditView() override;

    VCMapObjeto *GetMapObjeto() const { return m_pMapObjeto; }       // null once it has been deleted
    virtual QUndoStack *GetUndoStack() const { return m_pUndoStack; }
    bool EsEditable() const { return !m_bSoloLectura && PuedeModificarse(m_pMapObjeto); }

    virtual void SelectMapObjeto(VCMapObjeto *) {}
    virtual void OnViewCreated();                        // call after creating the view
    virtual void Reset() {}                              // reads the object again
    virtual void SetSoloLectura(bool bSoloLectura) { m_bSoloLectura = bSoloLectura; }

    virtual void Cortar() { Copiar(); }
    virtual void Copiar() const {}
    virtual void Pegar(bool bRenombrar);
    virtual bool IsCortarEnabled() const { return IsCopiarEnabled(); }
    virtual bool IsCopiarEnabled() const { return false; }
    virtual bool IsPegarEnabled() const;

    // Settings of toolbars and docks. All views of the same kind of object share them.
    QString GetPathSettings() const;
    void LoadSettings();
    void SaveSettings() const;

    // Copies a property of pOrigen, which has just changed, to the other objects of its kind in the list.
    // Call this inside the undo step of that change.
    void ModificaMapObjetos(QList<VCMapObjeto *> const &objetos, VCMapObjeto const *pOrigen, int nFila, EPropiedadComun eComun);

    static QString GetTextoModificar(VCMapObjeto const *pObjeto, int nFila, EPropiedadComun eComun);

    // --- Notices (vcmapobjetoeditview_avisos.cpp). The handlers aren't called once the object is deleted. ---
    void OnUpdateView(VCView *pEmisor, int nHint, void *p1, void *p2, void *p3, void *p4, void *p5, void *p6) override;

signals:
    void onMapObjetoSelectChange(VCMapObjeto *pMO);
    void selectionChanged();
    void addedSubObjetoVIP(VCMapObjeto *pMO);
    void deletedSubObjetoVIP(VCMapObjeto *pMO);
    void objetoPropiedades(VCMapObjeto *pMO);            // the user wants to open it in its own editor

public slots:
    virtual void onSubObjetoAdded(VCMapObjeto *) { Reset(); }
    virtual void onSubObjetoDeleted(VCMapObjeto *) { Reset(); }

protected:
    virtual void OnUpdateViewMOInsertado(VCMapObjeto const *pObjeto);
    virtual void OnUpdateViewMOModificado(VCMapObjeto const *pObjeto, int nFila, EPropiedadComun eComun);
    virtual void OnUpdateViewMOOrdenFisicoModificado(VCMapObjeto const *pContenedor);
    virtual void OnUpdateViewMOPreBorrado(VCMapObjeto const *pObjeto);
    virtual void OnUpdateViewMOBorrado(VCMapObjeto const *pContenedor);
    virtual void OnUpdateViewPreUndo(VCMapObjeto *pObjeto, int nHint, EMITipoMapObjeto eTipo);
    virtual void OnUpdateViewPreUndoModificar(VCMapObjeto *pObjeto, int nFila, EPropiedadComun eComun);
    virtual void OnUpdateViewUndo(VCMapObjeto const *pObjeto);

    bool EsPropio(VCMapObjeto const *pObjeto) const;     // the edited object or one below it
    bool Usa(VCMapObjeto const *pObjeto) const { return UsaObjeto(m_pMapObjeto, pObjeto); }
    bool LeToca(VCMapObjeto const *pObjeto) const { return EsPropio(pObjeto) || Usa(pObjeto); }

    VCObjetoVivo m_pMapObjeto;
    bool m_bResetTrasBorrado = false;
    bool m_bSoloLectura = false;
    QUndoStack *m_pUndoStack;                            // a child of this view

private:
    void OnRenombrado(VCMapObjeto *pObjeto, VCIdentificadorPrimario const *pAntes);
    void OnAntesRestaurar(VCMapObjeto const *pObjeto);
    void OnRestaurado(VCMapObjeto *pObjeto, VCMapObjeto *pElegido);
    void OnAntesDeshacerProyecto(QList<VCIdentificadorTotal> const *pIds);

    std::unique_ptr<VCUndoCommandMO> m_pUndoCommandPendiente;        // created before a change, pushed after it
    bool m_bRestaurando = false;                         // an undo or redo of the object is in progress
    VCNombreAnterior m_nombreAnterior;
};
