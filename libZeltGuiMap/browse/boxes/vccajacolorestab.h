#pragma once
#include <QWidget>

class QComboBox;
class QPushButton;
class QTreeWidget;
class QTreeWidgetItem;
class VCGestorPaletas;

// The page of VCCajaDialog with the named palettes. Typing in their combo box renames the current one.
class VCCajaColoresTab : public QWidget
{
    Q_OBJECT
public:
    explicit VCCajaColoresTab(QWidget *pParent = nullptr);

    void SetPaletas(VCGestorPaletas const *pGestor);
    void GetPaletas(VCGestorPaletas *pGestor) const;                     // of two with one name the later stays
    QStringList GetNombres() const;

    QComboBox *m_pPaletas;                               // the data of each entry is its QPalette
    QTreeWidget *m_pColores;                             // the type of each item is its role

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
