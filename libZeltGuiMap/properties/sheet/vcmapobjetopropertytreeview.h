#pragma once
#include "model/emitipomapobjeto.h"
#include "vcpropertytreeview.h"
#include <QMap>

// The property grid: shows a VCMapObjetoPropertyModel through its proxy. Saves open rows, current row and scroll
// position for each kind of object, and restores them when such an object is shown again, also after an undo. This
// doesn't take the focus from other widgets.
class VCMapObjetoPropertyTreeView : public VCPropertyTreeView
{
    Q_OBJECT
public:
    using VCPropertyTreeView::VCPropertyTreeView;

    void setModel(QAbstractItemModel *pModel) override;
    void TerminaEdicion(bool bGuardar);                      // closes the open editor, if any
    using VCPropertyTreeView::edit;

public slots:
    void OnExpandRoot();

signals:
    void edicionDenegada();                                  // the user has selected a property that may not be changed
    void valorSinLeer(QString const &szTexto);               // the editor was closed with a text that it can't read

protected:
    bool edit(QModelIndex const &index, EditTrigger eDisparo, QEvent *pEvento) override;

private:
    void GuardaEstado();
    void PonEstado();

    QMap<EMITipoMapObjeto, Estado> m_estados;
    EMITipoMapObjeto m_eTipo = EMITipoMapObjeto::Ninguno;    // kind of the object shown
    bool m_bReponiendo = false;
};
