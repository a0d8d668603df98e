/*
 * Declares the editor view for a search, which adds and deletes the search's components as
 * undoable steps. The tree and the model belong to the base class; the private getters only return
 * them with their real types.
 */
#pragma once
#include "editviews/base/vcmapobjetotreeeditview.h"

class VCCeldasTreeView;
class VCMapBusquedaModel;

// The editor of a search.
class VCMapBusquedaEditView : public VCMapObjetoTreeEditView
{
    Q_OBJECT
public:
    explicit VCMapBusquedaEditView(VCMapObjeto *pBusqueda, QWidget *pParent = nullptr, Qt::WindowFlags flags = Qt::WindowFlags());

    void Reset() override;
    void SetSoloLectura(bool bSoloLectura) override;

public slots:
    void onNuevoItem();
    void onDeleteObjetoSelect();

protected:
    void MuestraActual() override;

private:
    void createActionsAndToolbar();
    VCCeldasTreeView *GetCeldas() const;
    VCMapBusquedaModel *GetModel() const;

    VCAction *m_pActNuevo;
    VCAction *m_pActBorrar;
};
