#pragma once
#include <QObject>

class QDialog;
class QSplitter;

// Keeps the place and size of a dialog, and the division of its splitter, in the settings. It is the widget's child.
class VERDFormGeometry : public QObject
{
    Q_OBJECT
public:
    VERDFormGeometry(QWidget *widget, QSplitter *splitter, QString const &key);    // no key: the widget's object name

    // The last line of a dialog's constructor: restores now, and saves whenever the dialog finishes.
    static VERDFormGeometry *keep(QDialog *dialog, QSplitter *splitter = nullptr, QString const &key = QString());

    QString key(QString const &prefix) const;
    bool isMainWindow() const;                          // a derived class doesn't count
    void fixLayouts();

public slots:
    void save();
    void restore();

private:
    QWidget *m_widget;
    QSplitter *m_splitter;                              // may be null
    QString m_key;
};
