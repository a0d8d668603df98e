<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="zh_CN" sourcelanguage="es">
<context>
    <name>QObject</name>
    <message>
        <source>Crear %1</source>
        <translation>创建 %1</translation>
    </message>
    <message>
        <source>Modificar %1 %2</source>
        <translation>修改 %1 %2</translation>
    </message>
    <message>
        <source>Borrar %1 %2</source>
        <translation>删除 %1 %2</translation>
    </message>
    <message>
        <source>Pegar en %1 %2</source>
        <translation>粘贴到 %1 %2</translation>
    </message>
    <message>
        <source>Orden físico en %1 %2</source>
        <translation>%1 %2 中的物理顺序</translation>
    </message>
    <message>
        <source>Crear objeto(s) en %1</source>
        <translation>在 %1 中创建对象</translation>
    </message>
    <message>
        <source>Borrar objeto(s) de %1</source>
        <translation>从 %1 中删除对象</translation>
    </message>
    <message>
        <source>Mover objeto de %1</source>
        <translation>移动 %1 的对象</translation>
    </message>
    <message>
        <source>Modificar carpeta de %1</source>
        <translation>修改 %1 的文件夹</translation>
    </message>
    <message>
        <source>Mover carpeta de %1</source>
        <translation>移动 %1 的文件夹</translation>
    </message>
    <message>
        <source>Cortar en %1</source>
        <translation>在 %1 中剪切</translation>
    </message>
    <message>
        <source>Pegar en %1</source>
        <translation>粘贴到 %1</translation>
    </message>
</context>
<context>
    <name>VCMapObjetoEditView</name>
    <message>
        <source>identificador</source>
        <translation>标识符</translation>
    </message>
    <message>
        <source>nombre</source>
        <translation>名称</translation>
    </message>
    <message>
        <source>estilos</source>
        <translation>样式</translation>
    </message>
    <message>
        <source>comentarios</source>
        <translation>注释</translation>
    </message>
    <message>
        <source>tabla asociada</source>
        <translation>关联表</translation>
    </message>
    <message>
        <source>Modificar %1 de %2 %3</source>
        <translation>修改 %2 %3 的%1</translation>
    </message>
</context>
<context>
    <name>VCMimeDataMap</name>
    <message>
        <source>Resolución de identificadores</source>
        <translation>解析标识符</translation>
    </message>
    <message>
        <source>Los objetos pegados tienen referencias sin resolver.
Si lo desea, puede elegir los objetos que las sustituyen.</source>
        <translation>粘贴的对象含有未解析的引用。
您可以选择用来替换它们的对象。</translation>
    </message>
</context>
<context>
    <name>VCResolucionIdsModel</name>
    <message>
        <source>Id sin resolver</source>
        <translation>未解析的标识符</translation>
    </message>
    <message>
        <source>Id resuelto</source>
        <translation>已解析的标识符</translation>
    </message>
</context>
</TS>
