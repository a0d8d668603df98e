/*
 * Adds nothing to QProgressBar but a class name of its own.
 */
#pragma once
#include <QProgressBar>

class VProgressBar : public QProgressBar
{
    Q_OBJECT
public:
    using QProgressBar::QProgressBar;
};
