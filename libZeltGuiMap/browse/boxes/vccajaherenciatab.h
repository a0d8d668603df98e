#pragma once
#include <QWidget>

class QListWidget;
class QListWidgetItem;
class QPushButton;
class VCMapCaja;

// Page of VCCajaDialog with the inherited boxes, in their order, and those that could be inherited.
class VCCajaHerenciaTab : public QWidget
{
    Q_OBJECT
public:
    explicit VCCajaHerenciaTab(QWidget *pParent = nullptr);

    static void AddCaja(QListWidget *pLista, VCMapCaja *pCaja);
    static VCMapCaja *GetCaja(QListWidgetItem const *pItem);             // null if the box isn't loaded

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
