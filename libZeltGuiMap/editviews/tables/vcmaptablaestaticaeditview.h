/*
 * Declares the editor for static tables: a tree of items with two actions, new and delete, whose
 * state MuestraActual() keeps in line with the current row.
 */
#pragma once
#include "editviews/base/vcmapobjetotreeeditview.h"

class VCCeldasTreeView;
class VCMapTablaEstaticaModel;

// The editor of a static table.
class VCMapTablaEstaticaEditView : public VCMapObjetoTreeEditView
{
    Q_OBJECT
public:
    explicit VCMapTablaEstaticaEditView(VCMapObjeto *pTabla, QWidget *pParent = nullptr, Qt::WindowFlags flags = Qt::WindowFlags());

    void Reset() override;
    void SetSoloLectura(bool bSoloLectura) override;
    void Pegar(bool bRenombrar) override;

public slots:
    void onNuevoItem();
    void onDeleteObjetoSelect();

protected:
    void MuestraActual() override;

private:
    void createActionsAndToolbar();
    VCCeldasTreeView *GetCeldas() const;
    VCMapTablaEstaticaModel *GetModel() const;

    // Both are set by createActionsAndToolbar(), which the constructor calls before the first
    // Reset().
    VCAction *m_pActNuevo;
    VCAction *m_pActBorrar;
};
