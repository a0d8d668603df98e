#pragma once
#include <QScrollArea>

class VScrollArea : public QScrollArea
{
    Q_OBJECT
public:
    using QScrollArea::QScrollArea;
    void setScrollBarPolicy(Qt::ScrollBarPolicy ePolitica)
    {
        setHorizontalScrollBarPolicy(ePolitica);
        setVerticalScrollBarPolicy(ePolitica);
    }

public slots:
    QObject *form() { return widget(); }
    void setScrollBarPolicy(uint scrollBarPolicy) { setScrollBarPolicy(Qt::ScrollBarPolicy(scrollBarPolicy)); }
};
