#pragma once
#include <QFrame>
#include <QList>
class QGridLayout;
class VCPaletaWidgetItem;

// A grid of colours to choose from. Shows and changes a list of colours that the caller owns.
class VCPaletaWidget : public QFrame
{
    Q_OBJECT
public:
    VCPaletaWidget(QList<QColor> *pColores, QWidget *pParent, bool bPopup, bool bEmitirColorFoco);

    void creaGridWithItems();
    void setVertical(int n);                  // columns; below 1 as many as needed
    void setHorizontal(int n);                // rows
    void setSizeCelda(int n);
    void setEspacioEntreCeldas(int n);
    VCPaletaWidgetItem *addItemFromColor(QColor const &clr);
    bool setFocoEnColor(QColor const &clr);
    VCPaletaWidgetItem *getItemSelected() const { return itemSelected; }
    void setItemSelected(VCPaletaWidgetItem *pItem);
    int getIndexItemSelected() const { return items.indexOf(itemSelected); }
    void situaFocoByIndex(int nIndex);
    void emiteColorSelected(QColor const &clr) { emit colorSelected(clr); }
    void emiteColorFoco(QColor const &clr) { emit colorFoco(clr); }
    void eligeColor(QColor const &clr);       // emits colorSelected() and closes a popup
    void setColorFondo(QColor const &clr);
    void setParent(QWidget *pParent);
    bool esPopup() const { return windowType() == Qt::Popup; }

    const bool emitirColorFoco;               // true: moving the mark emits colorFoco()

public slots:
    void show();
    void addColor(QColor const &clr);
    void removeColorItem(VCPaletaWidgetItem *pItem);

signals:
    void colorSelected(QColor const &clrSelected);
    void colorFoco(QColor const &clrFoco);

protected:
    void keyPressEvent(QKeyEvent *pEvento) override;

private:
    QList<VCPaletaWidgetItem *> items;        // owned; row by row, first those with a colour
    QList<QColor> *colores;                   // not owned
    QGridLayout *grid = nullptr;
    int numColumnas = 4;
    int numFilas = -1;
    int espacioEntreCeldas = 1;
    int sizeCelda = 20;
    VCPaletaWidgetItem *itemSelected = nullptr;
};
