<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en" sourcelanguage="es">
<context>
    <name>QObject</name>
    <message>
        <source>Crear %1</source>
        <translation>Create %1</translation>
    </message>
    <message>
        <source>Modificar %1 %2</source>
        <translation>Change %1 %2</translation>
    </message>
    <message>
        <source>Borrar %1 %2</source>
        <translation>Delete %1 %2</translation>
    </message>
    <message>
        <source>Pegar en %1 %2</source>
        <translation>Paste into %1 %2</translation>
    </message>
    <message>
        <source>Orden físico en %1 %2</source>
        <translation>Physical order in %1 %2</translation>
    </message>
    <message>
        <source>Crear objeto(s) en %1</source>
        <translation>Create object(s) in %1</translation>
    </message>
    <message>
        <source>Borrar objeto(s) de %1</source>
        <translation>Delete object(s) from %1</translation>
    </message>
    <message>
        <source>Mover objeto de %1</source>
        <translation>Move object of %1</translation>
    </message>
    <message>
        <source>Modificar carpeta de %1</source>
        <translation>Change folder of %1</translation>
    </message>
    <message>
        <source>Mover carpeta de %1</source>
        <translation>Move folder of %1</translation>
    </message>
    <message>
        <source>Cortar en %1</source>
        <translation>Cut in %1</translation>
    </message>
    <message>
        <source>Pegar en %1</source>
        <translation>Paste into %1</translation>
    </message>
</context>
<context>
    <name>VCMapObjetoEditView</name>
    <message>
        <source>identificador</source>
        <translation>identifier</translation>
    </message>
    <message>
        <source>nombre</source>
        <translation>name</translation>
    </message>
    <message>
        <source>estilos</source>
        <translation>styles</translation>
    </message>
    <message>
        <source>comentarios</source>
        <translation>comments</translation>
    </message>
    <message>
        <source>tabla asociada</source>
        <translation>associated table</translation>
    </message>
    <message>
        <source>Modificar %1 de %2 %3</source>
        <translation>Change %1 of %2 %3</translation>
    </message>
</context>
<context>
    <name>VCMimeDataMap</name>
    <message>
        <source>Resolución de identificadores</source>
        <translation>Resolving identifiers</translation>
    </message>
    <message>
        <source>Los objetos pegados tienen referencias sin resolver.
Si lo desea, puede elegir los objetos que las sustituyen.</source>
        <translation>The pasted objects have unresolved references.
If you wish, you can choose the objects that replace them.</translation>
    </message>
</context>
<context>
    <name>VCResolucionIdsModel</name>
    <message>
        <source>Id sin resolver</source>
        <translation>Unresolved id</translation>
    </message>
    <message>
        <source>Id resuelto</source>
        <translation>Resolved id</translation>
    </message>
</context>
</TS>
