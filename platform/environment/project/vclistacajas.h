#pragma once
#include <QTreeWidget>

class VCMapCaja;
class VCVentanaEntorno;

// List of the solution's boxes. Shows who has locked each one, or that it has unsaved
// changes. The current row is the current box.
class VCListaCajas : public QTreeWidget
{
    Q_OBJECT
public:
    explicit VCListaCajas(VCVentanaEntorno &ventana);

protected:
    void contextMenuEvent(QContextMenuEvent *pEvento) override;
    QSize sizeHint() const override;

private:
    void Actualiza();
    VCMapCaja *GetCaja(QTreeWidgetItem const *pItem) const;
    static QString GetEstado(VCMapCaja const *pCaja);

    VCVentanaEntorno &m_ventana;
};
