#pragma once
#include <QWidget>

// Chooses what an item-model data source reads, in the place of the dialog's free texts.
class VCVERadizoDatasourceControl : public QWidget
{
    Q_OBJECT
public:
    using QWidget::QWidget;

signals:
    void contenidoChanged(QString const &szTablaProceso, QString const &szDatasourceRelacion);     // by the user

public slots:
    // The source's model id, its parent's, and its parent's id.
    virtual void SetContenido(QString const & /*szTablaProceso*/, QString const & /*szItemModelIdRelacion*/,
                              QString const & /*szDatasourceRelacion*/) { }
};
