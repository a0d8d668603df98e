#pragma once
#include <QWidget>

class QListWidget;
class QListWidgetItem;
class QPushButton;
class VCMapCaja;

// The page of VCCajaDialog with the boxes that are inherited, in their order, and those that could be.
class VCCajaHerenciaTab : public QWidget
{
    Q_OBJECT
public:
    explicit VCCajaHerenciaTab(QWidget *pParent = nullptr);

    static void AddCaja(QListWidget *pLista, VCMapCaja *pCaja);
    static VCMapCaja *GetCaja(QListWidgetItem const *pItem);             // null for one that isn't loaded

    QListWidget *m_pHeredadas;
    QListWidget *m_pHeredables;

public slots:
    void heredar(QListWidgetItem *pItem) { Pasa(pItem, m_pHeredadas); }
    void desheredar(QListWidgetItem *pItem) { Pasa(pItem, m_pHeredables); }
    void onClickedHeredar();
    void onClickedDesheredar();
    void EnDisableControles();

private:
    void Pasa(QListWidgetItem *pItem, QListWidget *pDestino);

    QPushButton *m_pDesheredar;
    QPushButton *m_pHeredar;
};
