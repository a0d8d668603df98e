#pragma once
#include <QListWidget>

// Checkable entries with user data; a double click and Space toggle one.
class VCListBoxCheck : public QListWidget
{
    Q_OBJECT
public:
    explicit VCListBoxCheck(QWidget *pParent = nullptr);

    QListWidgetItem *addItem(QString const &szTexto, bool bChecked, QVariant const &dato);
    QListWidgetItem *addItem(QIcon const &icon, QString const &szTexto, bool bChecked, QVariant const &dato);

public slots:
    void onCheckItem(QListWidgetItem *pLWI);

protected:
    void keyPressEvent(QKeyEvent *pEvent) override;
};
