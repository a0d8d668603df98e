#pragma once
#include <QWidget>

class QComboBox;
class QPushButton;
class QTreeWidget;
class QTreeWidgetItem;
class VCGestorPaletas;

// Page of VCCajaDialog with the named palettes. Typing in their combo box renames the current palette.
class VCCajaColoresTab : public QWidget
{
    Q_OBJECT
public:
    explicit VCCajaColoresTab(QWidget *pParent = nullptr);

    void SetPaletas(VCGestorPaletas const *pGestor);
    void GetPaletas(VCGestorPaletas *pGestor) const;                     // keeps only the last of several equal names
    QStringList GetNombres() const;

    QComboBox *m_pPaletas;                               // item data: the palettes
    QTreeWidget *m_pColores;                             // item types: the QPalette::ColorRole

public slots:
    void onChangePaleta(int nIndex);
    void onChangePaletaName(QString const &szText);
    void onAddPaleta();
    void onDelPaleta();
    void onColor(QTreeWidgetItem *pItem, int nCol);
    void EnDisableControles();

private:
    QPushButton *m_pEliminar;
};
