#pragma once
#include <QGroupBox>

class VGroupBox : public QGroupBox
{
    Q_OBJECT
public:
    using QGroupBox::QGroupBox;

public slots:
    int childWidgetCount() { return Hijos().size(); }
    QObject *childWidgetAt(int nIndex) { return Hijos().value(nIndex); }

private:
    QList<QWidget *> Hijos() const { return findChildren<QWidget *>(QString(), Qt::FindDirectChildrenOnly); }
};
