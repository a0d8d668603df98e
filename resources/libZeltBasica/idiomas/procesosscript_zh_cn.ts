<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="zh_CN" sourcelanguage="es">
<context>
    <name>VCProcesador</name>
    <message>
        <source>Error en script: %1
%2</source>
        <translation>脚本错误：%1
%2</translation>
    </message>
</context>
<context>
    <name>VCSqlDataBaseRun</name>
    <message>
        <source> [plugin no disponible]</source>
        <translation> [插件不可用]</translation>
    </message>
    <message>
        <source>El driver de base de datos especificado no está disponible</source>
        <translation>指定的数据库驱动不可用</translation>
    </message>
    <message>
        <source>Comando SQL vacío</source>
        <translation>SQL 命令为空</translation>
    </message>
    <message>
        <source>No existe conexión activa a ninguna base de datos</source>
        <translation>没有打开的数据库连接</translation>
    </message>
    <message>
        <source>No existe ninguna instrucción SQL en ejecución</source>
        <translation>没有正在执行的 SQL 语句</translation>
    </message>
    <message>
        <source>No es posible ir al primer registro de la lista si está activo el modo &apos;Solo avanzar&apos;</source>
        <translation>“仅向前”模式下无法回到列表的第一条记录</translation>
    </message>
    <message>
        <source>ODBC (compatible Microsoft SQL Server)</source>
        <translation>ODBC（兼容 Microsoft SQL Server）</translation>
    </message>
    <message>
        <source>PostgreSQL (versión 7.3 y superiores)</source>
        <translation>PostgreSQL（7.3 及更高版本）</translation>
    </message>
    <message>
        <source>SQLite versión 3</source>
        <translation>SQLite 版本 3</translation>
    </message>
</context>
<context>
    <name>VRegister</name>
    <message>
        <source>OK</source>
        <translation>正常</translation>
    </message>
    <message>
        <source>Error desconocido</source>
        <translation>未知错误</translation>
    </message>
    <message>
        <source>Error: No hay transacción en curso</source>
        <translation>错误：没有进行中的事务</translation>
    </message>
    <message>
        <source>Error alta</source>
        <translation>添加出错</translation>
    </message>
    <message>
        <source>Error baja</source>
        <translation>删除出错</translation>
    </message>
    <message>
        <source>Error modificación</source>
        <translation>修改出错</translation>
    </message>
    <message>
        <source>Error lectura</source>
        <translation>读取出错</translation>
    </message>
    <message>
        <source>Error lectura con bloqueo</source>
        <translation>锁定读取出错</translation>
    </message>
    <message>
        <source>Error dirección de ficha nula</source>
        <translation>错误：记录位置为空</translation>
    </message>
    <message>
        <source>Error index fuera de rango</source>
        <translation>错误：索引超出范围</translation>
    </message>
</context>
<context>
    <name>VCKorlanRootObjectForScript</name>
    <message>
        <source>No hay ficha seleccionada</source>
        <translation>未选择记录</translation>
    </message>
    <message>
        <source>No se ha podido leer la ficha seleccionada</source>
        <translation>无法读取所选记录</translation>
    </message>
    <message>
        <source>Proceso inexistente</source>
        <translation>过程不存在</translation>
    </message>
    <message>
        <source>No se ha establecido la tabla</source>
        <translation>尚未设置表</translation>
    </message>
    <message>
        <source>La tabla origen del proceso no es la actual</source>
        <translation>过程的源表不是当前表</translation>
    </message>
    <message>
        <source>No se puede lanzar un proceso de lista desde una ficha</source>
        <translation>不能从单条记录启动列表过程</translation>
    </message>
    <message>
        <source>%1.
Proceso %2 no ejecutado</source>
        <translation>%1。
过程 %2 未执行</translation>
    </message>
</context>
</TS>
