#pragma once
#include <QTreeWidget>

class VCMapCaja;
class VCVentanaEntorno;

// The boxes of the solution, each with who holds it and whether it has unsaved work. Its current row is the current box.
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
