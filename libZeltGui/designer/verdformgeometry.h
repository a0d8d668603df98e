#pragma once
#include <QObject>

class QDialog;
class QSplitter;

// Stores position and size of a dialog in the settings, and the state of its splitter. The widget owns this object.
class VERDFormGeometry : public QObject
{
    Q_OBJECT
public:
    VERDFormGeometry(QWidget *widget, QSplitter *splitter, QString const &key);    // empty key: the widget's object name

    // Call this at the end of a dialog's constructor. Restores the geometry now, and saves it when the dialog is closed.
    static VERDFormGeometry *keep(QDialog *dialog, QSplitter *splitter = nullptr, QString const &key = QString());

    QString key(QString const &prefix) const;
    bool isMainWindow() const;                          // false for derived classes
    void fixLayouts();

public slots:
    void save();
    void restore();

private:
    QWidget *m_widget;
    QSplitter *m_splitter;                              // may be null
    QString m_key;
};
