#pragma once
#include "listadeeleccion.h"
#include <QListWidget>

class VCImagen;

// List of texts. Each has a value, and may have a picture.
class VListBox : public VListaDeEleccion<QListWidget>
{
    Q_OBJECT
    Q_PROPERTY(int gridWidth READ gridWidth WRITE setGridWidth)
    Q_PROPERTY(int gridHeight READ gridHeight WRITE setGridHeight)
public:
    static constexpr int RolDato = Qt::UserRole + 69;     // scripts and stored pages use this value

    explicit VListBox(QWidget *pParent = nullptr) : VListaDeEleccion(pParent) {}

    int gridWidth() const { return gridSize().width(); }
    void setGridWidth(int n) { setGridSize(n, gridHeight()); }
    int gridHeight() const { return gridSize().height(); }
    void setGridHeight(int n) { setGridSize(gridWidth(), n); }

public slots:
    // Pictures are QObject, not VCImagen: otherwise the script engine could confuse them with texts.
    void addItem(QString szText, int nData = 0) { Inserta(count(), nullptr, szText, nData); }
    void addItem(QString szText, QString szData) { Inserta(count(), nullptr, szText, szData); }
    void addItem(QObject *pImagen, QString szText, int nData = 0) { Inserta(count(), pImagen, szText, nData); }
    void addItem(QObject *pImagen, QString szText, QString szData) { Inserta(count(), pImagen, szText, szData); }
    void insertItem(int nIndex, QString szText, int nData = 0) { Inserta(nIndex, nullptr, szText, nData); }
    void insertItem(int nIndex, QString szText, QString szData) { Inserta(nIndex, nullptr, szText, szData); }
    void insertItem(int nIndex, QObject *pImagen, QString szText, int nData = 0) { Inserta(nIndex, pImagen, szText, nData); }
    void insertItem(int nIndex, QObject *pImagen, QString szText, QString szData) { Inserta(nIndex, pImagen, szText, szData); }
    void removeItem(int nIndex) { delete takeItem(nIndex); }
    QString itemText(int nIndex) { return item(nIndex) ? item(nIndex)->text() : QString(); }
    void setItemText(int nIndex, QString szText) { Pon(nIndex, Qt::DisplayRole, szText); }
    QVariant itemData(int nIndex) { return item(nIndex) ? item(nIndex)->data(RolDato) : QVariant(); }
    void setItemData(int nIndex, int nData) { Pon(nIndex, RolDato, nData); }
    void setItemData(int nIndex, QString szData) { Pon(nIndex, RolDato, szData); }
    void setItemImage(int nIndex, const VCImagen *pImagen);
    void scrollToItem(int nIndex);
    void setGridSize(int nWidth, int nHeight) { QListWidget::setGridSize(QSize(nWidth, nHeight)); }

private:
    void Inserta(int nIndex, QObject *pImagen, QString const &szText, QVariant const &dato);
    void Pon(int nIndex, int nRol, QVariant const &valor);
};
