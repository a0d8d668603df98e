/*
 * A plain QSlider with its own class name and inherited constructors.
 */
#pragma once
#include <QSlider>

class VSlider : public QSlider
{
    Q_OBJECT
public:
    using QSlider::QSlider;
};
