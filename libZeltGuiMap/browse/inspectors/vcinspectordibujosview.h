/*
 * Declares the widget that displays the pictures of a box and signals which one the user
 * activates.
 */
#pragma once
#include <QWidget>

class VCInspectorDibujosModel;
class VCMapCaja;
class VCMapObjeto;

class VCInspectorDibujosView : public QWidget
{
    Q_OBJECT
public:
    VCInspectorDibujosView(VCMapCaja *pCaja, bool bConHerencia, QWidget *pParent = nullptr);

    bool EsConHerencia() const;
    void SetCaja(VCMapCaja *pCaja);

signals:
    void objetoActivated(VCMapObjeto *pMapObjeto);

public slots:
    void onActivatedItem(QModelIndex const &index);

private:
    /* Created with the widget as its parent. */
    VCInspectorDibujosModel *m_pModel;
};
