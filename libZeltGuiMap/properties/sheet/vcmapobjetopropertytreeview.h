#pragma once
#include "model/emitipomapobjeto.h"
#include "vcpropertytreeview.h"
#include <QMap>

// The property grid: a VCMapObjetoPropertyModel under its filter. For each kind of object it comes back as it was left,
// also after an undo, and takes the focus from nobody when it does.
class VCMapObjetoPropertyTreeView : public VCPropertyTreeView
{
    Q_OBJECT
public:
    using VCPropertyTreeView::VCPropertyTreeView;

    void setModel(QAbstractItemModel *pModel) override;
    void TerminaEdicion(bool bGuardar);                      // closes the open editor, if there is one
    using VCPropertyTreeView::edit;

public slots:
    void OnExpandRoot();

signals:
    void edicionDenegada();                                  // the user has come to a value in a box that may not be changed
    void valorSinLeer(QString const &szTexto);               // the editor has closed over what it can't read

protected:
    bool edit(QModelIndex const &index, EditTrigger eDisparo, QEvent *pEvento) override;

private:
    void GuardaEstado();
    void PonEstado();

    QMap<EMITipoMapObjeto, Estado> m_estados;
    EMITipoMapObjeto m_eTipo = EMITipoMapObjeto::Ninguno;    // of the object whose rows it shows
    bool m_bReponiendo = false;
};
