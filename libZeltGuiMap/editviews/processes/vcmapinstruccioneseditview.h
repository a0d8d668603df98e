/*
 * Declares the view that keeps the line tree, the panel in its dock and the actions together.
 * Slots run from actions, clicks or the panel's help request, and changes to lines go through the
 * shared model or the clipboard. The private part holds the steps of construction and the pieces
 * that several slots share.
 */
#pragma once
#include "editviews/base/vcmapobjetotreeeditview.h"

class QDockWidget;
class VCMapInstruccionEditor;
class VCMapInstruccionesModel;
class VCWebView;

// The editor for objects that contain instructions: a tree of the lines, and a panel for the current line.
class VCMapInstruccionesEditView : public VCMapObjetoTreeEditView
{
    Q_OBJECT
public:
    explicit VCMapInstruccionesEditView(VCMapObjeto *pMapObjeto, QWidget *pParent = nullptr, Qt::WindowFlags flags = Qt::WindowFlags());

    void OnViewCreated() override;
    void Cortar() override;
    void Copiar() const override;
    void Pegar(bool bRenombrar) override;
    bool IsCopiarEnabled() const override;
    bool IsPegarEnabled() const override;
    bool eventFilter(QObject *pObjeto, QEvent *pEvento) override;

public slots:
    void OnNuevaInstruccion();
    void OnInsertaInstruccion();
    void OnDeleteObjetoSelect();
    void OnActivaDesactivaInstruccion();
    void OnExpandeRama();
    void OnContraeRama();
    void onPrint();
    void onExportToPDF();
    void onClickedInstruccion(QModelIndex const &index);
    void onBreakPointToggle();
    void onBreakPointRemoveAll();
    void onVerAyuda();

protected:
    // Run it again whenever the current line or the right to edit changes, as it alone sets most
    // of the enabled states.
    void MuestraActual() override;

private:
    void CreaDocks();
    void CreaAccionesDeLineas();
    void CreaOtrasAcciones();
    void RotulaPanel(VCMapObjeto const *pInstr);
    // pAction describes the undo step; nPosicion is a row in the block of the current line.
    void NuevaLinea(QAction const *pAction, int nPosicion);
    void OnModelDataChanged(QModelIndex const &celda);
    void OnMarcasCambiadas();
    QModelIndex GetLineaActual() const;
    VCMapInstruccionesModel *GetModel() const;

    // Lives inside the scroll area of m_pDockInstruccion, which owns it.
    VCMapInstruccionEditor *m_pEditor;
    QDockWidget *m_pDockInstruccion;
    QDockWidget *m_pDockAyuda;
    VCWebView *m_pWebAyuda = nullptr;                    // created when first needed, as it starts the web engine
    // The actions are kept to enable and disable them, and some also describe undo steps.
    VCAction *m_pActAnadir;
    VCAction *m_pActInsertar;
    VCAction *m_pActBorrar;
    VCAction *m_pActActivar;
    VCAction *m_pActExpandirRama;
    VCAction *m_pActContraerRama;
    VCAction *m_pActConmutarPunto;
    VCAction *m_pActQuitarPuntos;
};
