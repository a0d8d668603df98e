#pragma once
#include <QWidget>

// Selects what an item-model data source reads. Replaces the text fields of the designer's dialog.
class VCVERadizoDatasourceControl : public QWidget
{
    Q_OBJECT
public:
    using QWidget::QWidget;

signals:
    void contenidoChanged(QString const &szTablaProceso, QString const &szDatasourceRelacion);     // changed by the user

public slots:
    // The model ID of the data source, the model ID of its parent, and the ID of its parent.
    virtual void SetContenido(QString const & /*szTablaProceso*/, QString const & /*szItemModelIdRelacion*/,
                              QString const & /*szDatasourceRelacion*/) { }
};
