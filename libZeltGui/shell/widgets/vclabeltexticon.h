#pragma once
#include <QLabel>

// A row of an icon and a text.
class VCLabelTextIcon : public QWidget
{
    Q_OBJECT
public:
    explicit VCLabelTextIcon(QWidget *pParent = nullptr);

    void setIcono(QPixmap const &icono);
    QPixmap getIcono() const;
    void setTexto(QString const &szTexto);
    QString getTexto() const;
    void setBold(bool bBold);

    QLabel labelTexto;
    QLabel labelIcono;
};
