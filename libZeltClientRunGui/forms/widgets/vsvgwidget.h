#pragma once
#include <QSvgWidget>

class VSvgWidget : public QSvgWidget
{
    Q_OBJECT
public:
    using QSvgWidget::QSvgWidget;

public slots:
    bool loadResource(QString szIdRefSvg);                // an Svg object of the application: BOX/PICTURE
};
