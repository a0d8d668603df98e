#pragma once
#include <QObject>

class QAbstractButton;
class QLineEdit;

// Connects a button with a line edit. A click asks for a file and writes its name into the line edit.
class VERDFileSelector : public QObject
{
    Q_OBJECT
public:
    enum EditMode : int { Editable, ReadOnly };
    enum SelectMode : int { OpenFile, SaveFile };

    VERDFileSelector(QWidget *parent, QLineEdit *edit, QAbstractButton *button);

    void setEditMode(EditMode mode);
    void setSelectMode(SelectMode mode) { m_selectMode = mode; }
    void setFileName(QString const &name);
    QString fileName() const;
    void setDescription(QString const &text) { m_description = text; }  // title of the file dialog
    void setFileTypes(QString const &filter) { m_fileTypes = filter; }

public slots:
    void selectFile();
    void slotFileNameChanged(QString const &name) { emit fileNameChanged(name); }

signals:
    void fileNameChanged(QString const &name);

private:
    QLineEdit *m_edit;
    QWidget *m_parent;
    SelectMode m_selectMode = OpenFile;
    QString m_description;
    QString m_fileTypes;
};
