#pragma once
#include <QSplitter>

// A splitter that can grow: dragging a handle then makes its pane and the whole splitter larger or smaller, and the
// other panes keep their sizes.
class VCSplitter : public QSplitter
{
    Q_OBJECT
public:
    enum ETipoRedimensionado { eNormal, eCreciente };

    explicit VCSplitter(ETipoRedimensionado eTipo, QWidget *pParent = nullptr);
    VCSplitter(Qt::Orientation orientacion, ETipoRedimensionado eTipo, QWidget *pParent = nullptr);

public slots:
    void OnSplitterMoved(int nPosicion, int nIndice);

protected:
    QSplitterHandle *createHandle() override;

    ETipoRedimensionado m_eTipo;
    QList<int> m_aSizes;                         // sizes that the panes must keep; a derived splitter sets them
};

// A splitter handle that can be painted on a part of its length.
class VCSplitterHandle : public QSplitterHandle
{
public:
    VCSplitterHandle(Qt::Orientation orientacion, QSplitter *pSplitter);

    int m_nLongitud = -1;                        // -1: whole length, painted by Qt

protected:
    bool event(QEvent *pEvento) override;
    void paintEvent(QPaintEvent *pEvento) override;

private:
    bool m_bHover = false;
};
